namespace Gridhold;

/// <summary>Keeps a ring of bullets around its place, on a unit or on an object of its own.</summary>
public sealed class SurroundHandler : BattleBehaviour
{
    private readonly List<SceneObject> bullets = [];
    private HitSurroundArgs args = null!;
    private float time;

    public void Init(HitSurroundArgs args, BattleBulletArgs bulletAttrData)
    {
        this.args = args;
        // The bullets write their own effects into the record they share.
        BattleBulletArgs record = bulletAttrData.Clone();
        for (int i = 0; i < args.count; i++)
        {
            SceneObject bullet = BattleLaunchManager.GetBulletObject(args.bullet).Instantiate(Object);
            bullets.Add(bullet);
            bullet.AddComponent<Surround>().Init(Object.Position, 360f / args.count * i, record, args);
        }
    }

    public override void BattleUpdate()
    {
        if (args.durationType == BuffDurationType.OverTime) time += GameTime.Delta;
    }

    public override void BattleLateUpdate()
    {
        if (args.durationType != BuffDurationType.OverTime || time < args.duration) return;
        if (GetComponent<IBattleActor>() is null)
        {
            Object.Destroy();
            return;
        }
        foreach (SceneObject bullet in bullets) bullet.Destroy();
        Object.Remove(this);
    }
}
