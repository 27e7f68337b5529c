/*
 * Ties a brick to its BattleBrickArgs and to the world position of its cell, both set by Init, and
 * hands out its gear and bullet values.
 */
namespace Gridhold;

/// <summary>A brick on the board: it cools down, finds targets and fires.</summary>
public sealed class BattleBrickObject : BattleBrickBase
{
    private BattleGearArgsTemplate templateData = new();
    private Vector2 originPos;

    public Vector2 m_originPos => originPos;

    public void Init(BattleBrickArgs args)
    {
        this.args = args;
        // Worked out once: cell (2, 3) gives (0, 1), and later changes to args.x or args.y need
        // another Init.
        originPos = BattleGridControl.Instance.GetWorldPosFromAxis(args.x, args.y);
    }

    public void OnMoveToTargetPos(Vector2 pos) => Object.Position = originPos;

    public void OnKill() => Object.Destroy();

    public void ApplyUserGear()
    {
    }

    public void ApplySkill()
    {
    }

    public void ResetGear()
    {
    }

    public void EndBattle()
    {
    }

    public void OnCustomFunctionExcute()
    {
    }

    public BattleGearArgsTemplate GetGearArgs() => templateData;

    /// <summary>
    /// Cloned, so each caller gets an args object of its own.
    /// </summary>
    public BattleBulletArgs GetBaseBulletArgs() => templateData.battleBulletArgs.Clone();
}
