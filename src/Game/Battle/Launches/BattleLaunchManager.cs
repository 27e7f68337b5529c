namespace Gridhold;

/// <summary>
/// The one launch queue of a battle: everything that fires hands it a launch, it counts down the triggers and makes their
/// bullets.
/// </summary>
public sealed partial class BattleLaunchManager : BattleBehaviour
{
    private readonly BulletPool pool = new();

    // A launch that is over leaves an empty place until the pass has ended.
    private readonly List<BattleLaunchArgs?> listLaunchArgs = [];
    private int clears;

    /// <summary>Parent of what ends by itself.</summary>
    public SceneObject objBullet { get; private set; } = null!;

    /// <summary>Parent of what lasts: focus beams, delayed hits, orbs.</summary>
    public SceneObject objContinuousBullet { get; private set; } = null!;

    public void Init()
    {
        listLaunchArgs.Clear();
        objBullet = new SceneObject("Bullet");
        objContinuousBullet = new SceneObject("ContinuousBullet");
    }

    public BattleLaunchArgs AddLaunch(BattleLaunchArgs battleLaunchArgs)
    {
        listLaunchArgs.Add(battleLaunchArgs);
        return battleLaunchArgs;
    }

    public override void BattleUpdate()
    {
        if (Complete()) Trigger();
    }

    /// <summary>Drops every launch without a word and takes all bullets off the field.</summary>
    public void Clear()
    {
        clears++;
        listLaunchArgs.Clear();
        BulletPool.ReleaseChildren(objBullet);
        ClearContinuous();
    }

    public void ClearContinuous() => BulletPool.ReleaseChildren(objContinuousBullet);

    public SceneObject OnCreateAreaObj(Vector2 pos, AreaHandlerData areaHandlerData, float range)
    {
        var area = new SceneObject("AreaObj", objBullet) { Position = pos };
        area.AddComponent<AreaHandler>().Init(areaHandlerData, range);
        return area;
    }

    public void OnCreateSurroundObj(Vector2 pos, HitSurroundArgs args, BattleBulletArgs bulletAttrData)
    {
        var ring = new SceneObject("SurroundObj", objContinuousBullet) { Position = pos };
        ring.AddComponent<SurroundHandler>().Init(args, bulletAttrData);
    }

    /// <summary>Tells the launchers whose launches are over. Their answers may add launches, or clear the queue.</summary>
    private bool Complete()
    {
        int before = clears;
        int count = listLaunchArgs.Count;
        for (int i = 0; i < count; i++)
        {
            if (listLaunchArgs[i] is not { triggerCounter: < 1 } launch) continue;
            listLaunchArgs[i] = null;
            launch.AllLaunchComplete();
            if (clears != before) return false;
        }
        listLaunchArgs.RemoveAll(static launch => launch is null);
        return true;
    }

    private void Trigger()
    {
        int before = clears;
        int count = listLaunchArgs.Count;
        for (int i = 0; i < count; i++)
        {
            BattleLaunchArgs launch = listLaunchArgs[i]!;
            if (!launch.LaunchValidation())
            {
                launch.AbortLaunch();
                continue;
            }
            launch.triggerIntervalTimer -= GameTime.Delta;
            if (launch.triggerIntervalTimer > 0f) continue;
            launch.triggerCounter--;
            launch.triggerIntervalTimer = launch.templateData.battleGearArgs.interval;
            DoLaunch(launch);
            if (clears != before) return;
        }
    }
}
