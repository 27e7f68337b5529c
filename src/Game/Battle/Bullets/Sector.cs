/*
 * Casts its rays and deals its hits inside Create, then merely lives on for a tenth of a second
 * before BattleUpdate finishes it.
 */
namespace Gridhold;

/// <summary>A fan of eight rays that strikes once, at once.</summary>
public sealed class Sector : BulletBase
{
    private const int RAY_SEG = 8;
    private const int MaxStruck = 63;
    private const float Life = 0.1f;

    private readonly List<IBattleActor> struck = new(64);
    private readonly RayHit[] hits = new RayHit[16];
    private float timer;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetDir, float sectorAngle)
    {
        timer = 0f;
        struck.Clear();
        Begin(bulletAttrData);
        int mask = BattleActorScanSystem.TeamToLayerMask(battleBulletArgs.hitTeamType);
        Vector2 position = Position;
        for (int i = 0; i < RAY_SEG; i++)
        {
            // Spreads the rays evenly with one on each edge: an angle of 70 gives -35 to 35 in
            // steps of 10.
            Vector2 ray = targetDir.Rotate((sectorAngle * i / (RAY_SEG - 1)) - (sectorAngle / 2f)).Normalized();
            int count = Physics.Raycast(position, ray, realEffectRange, mask, hits);
            for (int h = 0; h < count; h++)
            {
                // Neighbouring rays often meet the same actor, so those already struck are passed
                // over and take one hit from the fan.
                if (hits[h].Collider.Object.GetComponent<IBattleActor>() is not { } actor || struck.Contains(actor)) continue;
                struck.Add(actor);
                Hit(actor, actor.GetHitPos(position), (actor.aimCenter - position).Normalized());
                if (struck.Count > MaxStruck) break;
            }
        }
    }

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (timer >= Life) Finish();
    }
}
