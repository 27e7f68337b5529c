/*
 * Carries the codex rows, which BioSystem.OnChangeStatus updates in place.
 */
namespace Gridhold;

public sealed class UIBioArgs : UIBaseArgs
{
    public List<UIBioItemArgs> listBioItem = [];
}
