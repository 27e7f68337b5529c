/*
 * Answers range queries in three steps: Collect asks physics for the colliders in a circle and
 * writes the actors that pass its checks to the front of the candidates array, Arrange sorts that
 * stretch by a key, and Fill copies it to a list. The count passed from step to step is the sole
 * mark of what belongs to the current query, since older entries stay behind it. Launchers and
 * effects come in through Search with a Filter, while the _Physics forms bring a layer mask and,
 * in most cases, a condition. Results must be copied out before the next query overwrites them.
 */
namespace Gridhold;

/// <summary>
/// Finds battle actors around a point. Those who search often pass a list of their own to be filled; the other forms
/// make a new one. All queries share one buffer, so a condition must not run a query itself.
/// </summary>
public sealed class BattleActorScanSystem : Singleton<BattleActorScanSystem>
{
    /// <summary>No query looks at more actors than this; in a thicker crowd the nearest count.</summary>
    public const int MAX_SEARCH_NUM = 128;

    /// <summary>
    /// Holds 1024 entries, eight times the limit, so that Collect can weigh more actors than it
    /// returns and drop the farthest.
    /// </summary>
    private readonly Collider?[] physicsResults = new Collider?[MAX_SEARCH_NUM * 8];
    /// <summary>
    /// As long as physicsResults, because each collider may yield one candidate.
    /// </summary>
    private readonly Candidate[] candidates = new Candidate[MAX_SEARCH_NUM * 8];

    public void Init() { }

    /// <summary>Lets go of everything the last queries saw.</summary>
    public void CleanUp()
    {
        // Queries don't clear the arrays, so without this they would go on holding references to
        // actors of a finished battle.
        Array.Clear(physicsResults);
        Array.Clear(candidates);
    }

    /// <summary>
    /// PlayerSide maps to the default layer, the one on which BaseCollisionBox puts the base, so
    /// the base can be found as a target of that side.
    /// </summary>
    public static int TeamToLayerMask(BattleActorTeamType teamType) => teamType switch
    {
        BattleActorTeamType.OpponentSide => Layers.Mask(Layers.Enemy),
        BattleActorTeamType.PlayerSide => Layers.Mask(Layers.Default),
        _ => Layers.AnyMask,
    };

    /// <summary>
    /// Tests the actor's layer and the bullet id alone: CanHit does not look at Reach, so validity,
    /// isTrackable and isTouchable are left to the caller.
    /// </summary>
    public bool CanBattleActorGetHitByUniqueBullet(IBattleActor actor, int bulletId, ActorLayerMask layerMask) =>
        new Filter(Reach.Any, bulletId, layerMask).CanHit(actor);

    public List<T> GetActorsInRange_Physics<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition = null)
        where T : class, IBattleActor
    {
        List<T> actors = [];
        // A default Filter has Reach.Any and lets everything through, so validity and the
        // condition decide; -1 sets no limit.
        Fill(actors, Collect(pos, scanRange, mask, optionalCondition, default), -1);
        return actors;
    }

    public void GetActorsInRange_Physics<T>(List<T> actors, Vector2 pos, float scanRange, int mask) where T : class, IBattleActor
    {
        actors.Clear();
        Fill(actors, Collect<T>(pos, scanRange, mask, null, default), -1);
    }

    public T[] GetActorsInRange_ByCloserDistance_Physics<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition, int pathNum)
        where T : class, IBattleActor => Ordered(Order.Closer, pos, scanRange, mask, optionalCondition, pathNum);

    public T[] GetActorsInRange_ByHigherHealth_Physics<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition, int pathNum)
        where T : class, IBattleActor => Ordered(Order.HigherHealth, pos, scanRange, mask, optionalCondition, pathNum);

    public T[] GetActorsInRange_ByLowerHealth_Physics<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition, int pathNum)
        where T : class, IBattleActor => Ordered(Order.LowerHealth, pos, scanRange, mask, optionalCondition, pathNum);

    public T[] GetActorsInRange_Randomly_Physics<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition, int pathNum)
        where T : class, IBattleActor => Ordered(Order.Random, pos, scanRange, mask, optionalCondition, pathNum);

    public bool TryGetClosestActorInRange_Physics<T>(out T? actor, Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition = null)
        where T : class, IBattleActor => TryGetFirst(out actor, Order.Closer, pos, scanRange, mask, optionalCondition);

    public bool TryGetMostUnhealthyActorInRange_Physics<T>(out T? actor, Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition = null)
        where T : class, IBattleActor => TryGetFirst(out actor, Order.LowerHealth, pos, scanRange, mask, optionalCondition);

    public bool TryGetAnyActorInRange_Physics<T>(out T? actor, Vector2 pos, float scanRange, int mask, Func<T, bool>? optionalCondition = null)
        where T : class, IBattleActor
    {
        int count = Collect(pos, scanRange, mask, optionalCondition, default);
        // With nothing found no random number is drawn, so an empty query leaves Rng.Rules where
        // it was.
        actor = count == 0 ? null : (T)candidates[Rng.Rules.Range(0, count)].Actor;
        return actor is not null;
    }

    /// <summary>The actors that a launcher may aim at.</summary>
    public List<T> SearchActor<T>(
        Vector2 pos, float scanRange, TargetingType targetingType, BattleActorTeamType teamType, int pathNum, int bulletUniqueID, ActorLayerMask layerMask)
        where T : class, IBattleActor
    {
        List<T> actors = [];
        SearchActor(actors, pos, scanRange, targetingType, teamType, pathNum, bulletUniqueID, layerMask);
        return actors;
    }

    public void SearchActor<T>(
        List<T> actors, Vector2 pos, float scanRange, TargetingType targetingType, BattleActorTeamType teamType, int pathNum, int bulletUniqueID, ActorLayerMask layerMask)
        where T : class, IBattleActor =>
        Search(actors, pos, scanRange, targetingType, teamType, pathNum, new Filter(Reach.Aim, bulletUniqueID, layerMask));

    /// <summary>The actors that an effect reaches, whether or not they can be aimed at.</summary>
    public List<T> GetEffectedActor<T>(
        Vector2 pos, float scanRange, TargetingType targetingType, BattleActorTeamType teamType, int pathNum, int bulletUniqueID, ActorLayerMask layerMask)
        where T : class, IBattleActor
    {
        List<T> actors = [];
        GetEffectedActor(actors, pos, scanRange, targetingType, teamType, pathNum, bulletUniqueID, layerMask);
        return actors;
    }

    public void GetEffectedActor<T>(
        List<T> actors, Vector2 pos, float scanRange, TargetingType targetingType, BattleActorTeamType teamType, int pathNum, int bulletUniqueID, ActorLayerMask layerMask)
        where T : class, IBattleActor =>
        Search(actors, pos, scanRange, targetingType, teamType, pathNum, new Filter(Reach.Touch, bulletUniqueID, layerMask));

    private void Search<T>(
        List<T> actors, Vector2 pos, float scanRange, TargetingType targetingType, BattleActorTeamType teamType, int pathNum, Filter filter)
        where T : class, IBattleActor
    {
        int count = Collect<T>(pos, scanRange, TeamToLayerMask(teamType), null, filter);
        // Self and Fixed have no order of their own here and fall to AsFound, which keeps the
        // order in which physics gave the colliders.
        Arrange(count, pos, targetingType switch
        {
            TargetingType.Nearest => Order.Closer,
            TargetingType.Random => Order.Random,
            TargetingType.MaxHealth => Order.HigherHealth,
            _ => Order.AsFound,
        });
        actors.Clear();
        Fill(actors, count, pathNum);
    }

    /// <summary>
    /// Sorts before it cuts: with Order.Closer and a pathNum of 3, the three nearest come back,
    /// nearest first.
    /// </summary>
    private T[] Ordered<T>(Order order, Vector2 pos, float scanRange, int mask, Func<T, bool>? condition, int pathNum)
        where T : class, IBattleActor
    {
        int count = Collect(pos, scanRange, mask, condition, default);
        Arrange(count, pos, order);
        List<T> actors = [];
        Fill(actors, count, pathNum);
        return [.. actors];
    }

    /// <summary>
    /// Finds the smallest key in one pass instead of sorting. The comparison is strict, so of equal
    /// actors the one found first wins.
    /// </summary>
    private bool TryGetFirst<T>(out T? actor, Order order, Vector2 pos, float scanRange, int mask, Func<T, bool>? condition)
        where T : class, IBattleActor
    {
        int count = Collect(pos, scanRange, mask, condition, default);
        int best = 0;
        for (int i = 0; i < count; i++)
        {
            // The key must be set before it is compared, because Collect leaves it at 0.
            candidates[i].Key = Key(candidates[i].Actor, pos, order);
            if (candidates[i].Key < candidates[best].Key) best = i;
        }
        actor = count == 0 ? null : (T)candidates[best].Actor;
        return actor is not null;
    }

    /// <summary>
    /// Writes the accepted actors to the front of the candidates array and returns how many there
    /// are, at most MAX_SEARCH_NUM. Objects without a T component are passed over, so the type
    /// argument narrows the search as well.
    /// </summary>
    private int Collect<T>(Vector2 pos, float scanRange, int mask, Func<T, bool>? condition, Filter filter) where T : class, IBattleActor
    {
        int colliders = Physics.OverlapCircle(pos, scanRange, mask, physicsResults);
        int count = 0;
        for (int i = 0; i < colliders; i++)
        {
            T? actor = physicsResults[i]!.Object.GetComponent<T>();
            // The order matters: the filter and the condition see living, valid actors, not null.
            // Without a condition the comparison is null == false, which does not hold, so the
            // actor is kept.
            if (IBattleActor.IsInvalid(actor) || !filter.Lets(actor) || condition?.Invoke(actor) == false) continue;
            candidates[count] = new Candidate(actor, count);
            count++;
        }
        if (count <= MAX_SEARCH_NUM) return count;
        // For 130 actors, the first sort moves the two farthest to the end, where the smaller
        // count cuts them off. The second gives the other 128 equal keys, so their numbers put
        // them back in the order found.
        Arrange(count, pos, Order.Closer);
        Arrange(MAX_SEARCH_NUM, pos, Order.AsFound);
        return MAX_SEARCH_NUM;
    }

    private void Arrange(int count, Vector2 pos, Order order)
    {
        // Keys are worked out once, before sorting. Drawing random keys inside the comparison
        // would give the sort contradictory answers.
        for (int i = 0; i < count; i++) candidates[i].Key = Key(candidates[i].Actor, pos, order);
        // Span sorting is not stable, so the number settles ties and equal keys keep the order
        // found.
        candidates.AsSpan(0, count).Sort(static (a, b) => a.Key != b.Key ? a.Key.CompareTo(b.Key) : a.Number.CompareTo(b.Number));
    }

    /// <summary>
    /// Appends without clearing, so callers pass an empty list. A pathNum of -1 takes all
    /// candidates, 0 takes none, and one above the count changes nothing.
    /// </summary>
    private void Fill<T>(List<T> actors, int count, int pathNum) where T : class, IBattleActor
    {
        if (pathNum != -1) count = Math.Min(count, pathNum);
        for (int i = 0; i < count; i++) actors.Add((T)candidates[i].Actor);
    }

    /// <summary>
    /// The smallest key comes first, hence the minus for HigherHealth: 80 becomes -80 and precedes
    /// -30. HigherHealth compares absolute health but LowerHealth the ratio, so 50 of 100 counts as
    /// less healthy than 20 of 20.
    /// </summary>
    private static float Key(IBattleActor actor, Vector2 pos, Order order) => order switch
    {
        Order.Closer => actor.GetClosestSqDistanceTo(pos),
        Order.HigherHealth => -actor.currentHealth,
        Order.LowerHealth => actor.healthRatio,
        Order.Random => Rng.Rules.Value(),
        _ => 0f,
    };

    private enum Order
    {
        AsFound,
        Closer,
        HigherHealth,
        LowerHealth,
        Random,
    }

    private enum Reach
    {
        /// <summary>
        /// Must stay the zero value, since the queries without a bullet pass a default Filter and
        /// rely on it to let everything through.
        /// </summary>
        Any,
        Aim,
        Touch,
    }

    private struct Candidate(IBattleActor actor, int number)
    {
        public readonly IBattleActor Actor = actor;
        public readonly int Number = number;
        /// <summary>
        /// Not readonly, as Arrange and TryGetFirst write it in place in the array for the order
        /// wanted.
        /// </summary>
        public float Key;
    }

    private readonly record struct Filter(Reach Reach, int BulletId, ActorLayerMask LayerMask)
    {
        /// <summary>
        /// Aiming and touching differ for an invincible base: it stays trackable, so launchers
        /// still find it, but it is not touchable, so effects pass it over.
        /// </summary>
        public bool Lets(IBattleActor actor) => Reach switch
        {
            Reach.Aim => actor.isTrackable && CanHit(actor),
            Reach.Touch => actor.isTouchable && CanHit(actor),
            _ => true,
        };

        public bool CanHit(IBattleActor actor) =>
            IBattleActor.IncludeActorLayer(LayerMask, actor.actorLayer) && actor.CanBeHitUniqueBullet(BulletId);
    }
}
