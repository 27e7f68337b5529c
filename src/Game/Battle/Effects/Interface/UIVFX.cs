/*
 * Shows interface effects and reward icons with objects borrowed from PoolManager, which go back
 * when their timer or last tween ends. Single icons fly straight to a given target or jump in
 * place. A batch goes through Burst, which scatters the icons, and then FlyHome, which looks up
 * the counter, bends the path and plays the impact. Flying icons of both kinds share one pool, so
 * whoever borrows one sets its scale and place anew.
 */
namespace Gridhold;

/// <summary>Icons that fly over all pages, and effects on buttons and counters.</summary>
public sealed class UIVFX : Singleton<UIVFX>
{
    private const string FLYER = "vfx_ui_flyer";
    private const string JUMP = "vfx_ui_jump";
    private const string IMPACT = "vfx_ui_impact_generic_01";
    private const int MaxIcons = 15;

    /// <summary>An icon on its way to a counter.</summary>
    public Template flyer { get; set; } = null!;

    /// <summary>An icon that jumps up.</summary>
    public Template jumper { get; set; } = null!;

    public void OnVfxUI(UIVFXArgs args)
    {
        // Each effect has a pool of its own, and the release below must use the same key.
        string pool = $"uivfx_{args.target}";
        SceneObject vfx = Get(pool, GameAssetsManager.Instance.GetVFXPrefab(args.target)!);
        vfx.Position = new Vector2(args.posX, args.posY);
        StartRoutine(TimerTick.Start(args.life, () => PoolManager.Instance.Release(pool, vfx)));
    }

    public void OnUIFlyerVFX(UIVFXFlyerArgs args)
    {
        SceneObject icon = GetIcon(FLYER, flyer, args.rewardName);
        icon.Position = args.isWorldDirozSpawn ? CameraManager.Instance.WorldToScreenPos(args.spawmPos) : args.spawmPos;
        icon.LocalScale = Vector2.Zero;
        // Grows at once; only the move waits for args.delay.
        icon.TweenScale(1f, 0.35f).SetEase(Ease.OutBack);
        icon.TweenMove(args.targetPos, 0.8f).SetEase(Ease.InSine).SetDelay(args.delay)
            .OnComplete(() => PoolManager.Instance.Release(FLYER, icon));
    }

    public void OnUIJumpVFX(UIVFXJumpArgs args)
    {
        SceneObject icon = GetIcon(JUMP, jumper, args.target);
        Image image = icon.GetComponent<Image>()!;
        icon.LocalScale = new Vector2(args.scale);
        icon.Position = args.isWorldDiroz ? CameraManager.Instance.WorldToScreenPos(args.pos) : args.pos;
        // A world jump multiplies the force by 30, so a force of 2 rises by 60; a screen jump
        // takes it as it is.
        float height = args.isWorldDiroz ? args.force * 30f : args.force;
        // The fade is over at 0.3 seconds, just as the rise ends, so the way down is unseen; the
        // release follows after both loops, at 0.6.
        image.TweenAlpha(0f, 0.1f).SetDelay(0.2f);
        icon.TweenMoveY(icon.Position.Y + height, 0.3f).SetLoops(2, LoopKind.Yoyo).SetEase(Ease.InOutSine).OnComplete(() =>
        {
            // The fade left the image at alpha 0, and the next borrower would get an invisible
            // icon.
            image.Color = Rgba.White;
            PoolManager.Instance.Release(JUMP, icon);
        });
    }

    /// <summary>For each reward a handful of icons bursts out, waits a moment and flies to its counter.</summary>
    public async Task OnVFXFlayerBatchUI(UIVFXFlyerBatchArgs args)
    {
        foreach (RewardArgs reward in args.listReward)
        {
            AudioHandler.OnPlayItemDropSFX(reward.reward);
            var centre = new Vector2(Rng.Looks.Range(-250, 250), Rng.Looks.Range(-250, 250));
            // A reward of 1 gives one icon and 40 gives 15; zero or less still gives one.
            int count = (int)Math.Clamp(reward.num, 1, MaxIcons);
            for (int i = 0; i < count; i++) Burst(reward.reward, centre, i * 0.02f);
            await Delay.Game(0.1);
            // This object may have been destroyed during the wait.
            if (!Alive(this)) return;
        }
        await Delay.Game(1);
    }

    private void Burst(string rewardName, Vector2 centre, float delay)
    {
        SceneObject icon = GetIcon(FLYER, flyer, rewardName);
        icon.LocalScale = Vector2.Zero;
        icon.Rect!.AnchoredPosition = centre;
        icon.TweenScale(1f, 0.2f).SetEase(Ease.OutSine).SetDelay(delay);
        icon.TweenAnchored(centre + (Rng.Looks.InsideCircle() * 350f), 0.3f).SetEase(Ease.OutBack).SetDelay(delay)
            .OnComplete(() => FlyHome(icon, rewardName));
    }

    private static void FlyHome(SceneObject icon, string rewardName)
    {
        // Only now: the page with the counter may have come after the icons.
        Vector2 target = DynamicControl.Instance.GetDynamicTargetPosition(rewardName);
        Vector2 place = icon.Position;
        // A swing away from the middle of the screen first.
        Vector2 bend = place + new Vector2(-50f, place.Y >= Screen.Height / 2 ? -100f : 100f);
        // The icon rests for a second where the burst left it, then takes another second to
        // arrive.
        icon.TweenPath([bend, target], 1f).SetEase(Ease.InOutSine).SetDelay(1f).OnComplete(() =>
        {
            AudioHandler.OnPlayItemCollectSFX(rewardName);
            VFXControl.Instance.OnUIVFX(IMPACT, target);
            PoolManager.Instance.Release(FLYER, icon);
        });
    }

    /// <summary>
    /// An item that is unknown or has no icon name falls back to its key: "gold" would ask for the
    /// picture "icon_gold".
    /// </summary>
    private SceneObject GetIcon(string pool, Template template, string itemKey)
    {
        SceneObject icon = Get(pool, template);
        // Shards wear the picture of their gear.
        string picture = GameData.allItem.dictItemData.GetValueOrDefault(itemKey)?.iconName ?? "icon_" + itemKey;
        GameAssetsManager.Instance.AssignSpriteUI(picture, icon.GetComponent<Image>()!);
        return icon;
    }

    private SceneObject Get(string pool, Template template) =>
        PoolManager.Instance.GetObject(pool, template, Object, isUIDiroz: true, maxNum: 200, PoolRelease.Nomel);
}
