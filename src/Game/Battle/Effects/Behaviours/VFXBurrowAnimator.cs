/*
 * Holds the "burrow" flag of a unit's animator for as long as the effect lives: set on creation,
 * cleared on cleanup. A unit without an animator is left alone.
 */
namespace Gridhold;

/// <summary>Keeps a unit in the ground.</summary>
public sealed class VFXBurrowAnimator : Component, IVFX_Behavior
{
    private const string BURROW_BOOL = "burrow";

    private Animator? targetUnitAnime;

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life) { }

    public void OnCreateVFX(Vector2 startPos, IBattleActor target, float life)
    {
        targetUnitAnime = target.gameObject.GetComponentInChildren<Animator>(true);
        targetUnitAnime?.SetBool(BURROW_BOOL, true);
    }

    public void OnCleanUp()
    {
        // The unit may have gone before its effect, so the animator is checked again.
        if (Alive(targetUnitAnime)) targetUnitAnime.SetBool(BURROW_BOOL, false);
        targetUnitAnime = null;
    }
}
