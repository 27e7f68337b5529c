/*
 * Turns a stored codex state into a row's two flags.
 */
namespace Gridhold;

/// <summary>A unit of the codex.</summary>
public sealed class UIBioItemArgs : UIBaseArgs
{
    public string name = "";
    public bool isUnlock;
    public bool takeRewarded;

    /// <summary>
    /// Changes and returns this same row; SEEN unlocks it without a reward.
    /// </summary>
    public UIBioItemArgs With(int state)
    {
        (isUnlock, takeRewarded) = (state != BioSystem.LOCKED, state == BioSystem.REWARDED);
        return this;
    }
}
