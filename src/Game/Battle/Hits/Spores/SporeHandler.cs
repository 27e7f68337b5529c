/*
 * Plants, refreshes and removes the spores of the carrier it sits on. AddSpore puts instant spores
 * in a list that ClearInstantList empties, while a staying spore either refreshes the current one
 * of the same name or replaces it. BattleUpdate drives only the staying spore and removes it once
 * it has closed. The derived handlers just choose which component is added.
 */
namespace Gridhold;

/// <summary>
/// The spores of one carrier: a single staying one, and any number of instant ones that end with the hit that planted them.
/// </summary>
public abstract class SporeHandler<T> : BattleBehaviour where T : Component, IBattleActor
{
    private readonly List<SporeExcutionerBasic<T>> instantSporeList = [];
    private SporeExcutionerBasic<T>? currentStaySpore;
    private SceneObject? vfxStaySpore;

    public T GetSelf() => GetComponent<T>()!;

    public void AddSpore(SporeExcutionerArgs args)
    {
        if (args.sporeArgs.isInstant)
        {
            instantSporeList.Add(CreateNewSpore(args));
            return;
        }
        if (RefreshSpore(args.sporeArgs.sporeName)) return;
        // The old spore must go before the new one is made, since CreateNewSpore overwrites
        // vfxStaySpore and the old looping effect could no longer be stopped.
        CloseCurrentSpore();
        currentStaySpore = CreateNewSpore(args);
    }

    public bool RefreshSpore(string sporeName)
    {
        // Without a current spore the left side is null, which differs from any real name, so the
        // line below never meets null.
        if (currentStaySpore?.GetSporeName() != sporeName) return false;
        currentStaySpore.RefreshSpore();
        return true;
    }

    public void ClearInstantList()
    {
        foreach (SporeExcutionerBasic<T> spore in instantSporeList)
        {
            spore.CleanUp();
            Object.Remove(spore);
        }
        instantSporeList.Clear();
    }

    public void CloseCurrentSpore()
    {
        if (currentStaySpore is null) return;
        currentStaySpore.CleanUp();
        if (Alive(vfxStaySpore)) VFXControl.Instance.StopLoopVFX(vfxStaySpore);
        vfxStaySpore = null;
        Object.Remove(currentStaySpore);
        currentStaySpore = null;
    }

    public SporeExcutionerBasic<T> CreateNewSpore(SporeExcutionerArgs args)
    {
        SporeExcutionerBasic<T> spore = GetSporeExcutioner().Init(args, this);
        T self = GetSelf();
        SceneObject? vfx = VFXControl.Instance.OnCreateVFX(self.aimCenter, self, args.vfxName, 0f);
        // Only the staying spore's effect is remembered, so planting an instant one doesn't
        // displace it.
        if (!args.sporeArgs.isInstant) vfxStaySpore = vfx;
        return spore;
    }

    public override void BattleUpdate()
    {
        // A spore may close itself in the middle of its own hit, so its component and effect are
        // removed here, at the next update.
        if (currentStaySpore?.IsExpired() == true) CloseCurrentSpore();
        currentStaySpore?.CheckOverTime(GameTime.Delta);
    }

    protected abstract SporeExcutionerBasic<T> GetSporeExcutioner();
}

public sealed class SporeHandler_Unit : SporeHandler<UnitBase>
{
    protected override SporeExcutionerBasic<UnitBase> GetSporeExcutioner() => AddComponent<SporeExcutioner_Unit>();
}

public sealed class SporeHandler_Basement : SporeHandler<BaseObject>
{
    protected override SporeExcutionerBasic<BaseObject> GetSporeExcutioner() => AddComponent<SporeExcutioner_Basement>();
}
