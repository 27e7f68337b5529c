namespace Gridhold;

/// <summary>A boss comes in: the battle holds its breath while the boss is shown.</summary>
public sealed class PopupBattleBossIntro : PopupBase
{
    [Authored] private readonly ClipPlayer introAnimation = null!;
    [Authored] private readonly Image bossImage = null!;
    [Authored] private readonly Label bossName = null!;

    public override void OnOpen<T>(T args)
    {
        if (args is not BossIntroArg intro) return;
        AudioControl.Instance.PlaySFX(intro.sfx_bossIntro, 1f);
        GameAssetsManager.Instance.AssignSpriteUI(intro.bossSprite, bossImage);
        bossName.Text = intro.bossName.ToUpperInvariant();
        base.OnOpen(args);
        // Time may stand still, when the player was about to aim a skill.
        introAnimation.RealTime = true;
        introAnimation.Play();
        BattleHalt.Begin(this);
        StartRoutine(TimerTick.StartRealtime(introAnimation.Length(introAnimation.Clip), OnClose));
    }

    public void AE_PlaySFX(string wooshClip) => AudioControl.Instance.PlaySFX(wooshClip, 1f);

    /// <summary>The view goes to the boss at once, so nothing of the popup stays.</summary>
    public override void OnClose()
    {
        Object.Active = false;
        EventManager.TriggerEvent(GPTriggerEventName.EVENT_UI_CLOSED);
        BattleHalt.End(this);
        UnitSystem.Instance.OnIntroEnd();
        Object.Destroy();
    }
}
