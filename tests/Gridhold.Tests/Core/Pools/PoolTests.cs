/*
 * Checks two layers of reuse: ObjectPool, which lends and takes back objects of any type, and
 * PoolManager, which keeps pools of scene objects under names. NewPool makes a pool of numbered
 * strings whose hooks write into log, so a test can read what was returned or dropped and in which
 * order. NewManager sets up a manager that has gone through Init. Where scene objects are
 * destroyed, a Tick comes before the check, so that they are really gone.
 */
namespace Gridhold.Tests;

public sealed class PoolTests : GameTest
{
    private readonly List<string> log = [];
    private int made;

    [Fact]
    public void Idle_objects_come_back_oldest_first()
    {
        ObjectPool<string> pool = NewPool(5);
        (string a, string b) = (pool.GetObject(), pool.GetObject());
        pool.RecycleObject(a);
        pool.RecycleObject(b);
        Assert.Equal([a, b], [pool.GetObject(), pool.GetObject()]);
        // Only two were ever made, so the second pair came from the idle ones.
        Assert.Equal(2, made);
    }

    [Fact]
    public void Without_room_everything_is_made_and_destroyed_anew()
    {
        ObjectPool<string> pool = NewPool(0);
        pool.RecycleObject(pool.GetObject());
        pool.RecycleObject(pool.GetObject());
        // With size 0 a returned object still passes the "back" hook before the "gone" hook drops
        // it.
        Assert.Equal(["back 1", "gone 1", "back 2", "gone 2"], log);
        Assert.Equal(0, pool.m_currentSize);
    }

    [Fact]
    public void Recycling_all_keeps_what_there_is_room_for()
    {
        ObjectPool<string> pool = NewPool(2);
        // Five can be lent from a pool of size 2, because the size limits the idle objects and not
        // the lent ones.
        for (int i = 0; i < 5; i++) pool.GetObject();
        pool.RecycleAllObjects();
        Assert.Equal(["back 1", "back 2", "gone 3", "gone 4", "gone 5"], log);
        Assert.Equal((0, 2), (pool.m_activeSize, pool.m_currentSize));
    }

    [Fact]
    public void Something_given_back_twice_is_idle_once()
    {
        ObjectPool<string> pool = NewPool(5);
        string lent = pool.GetObject();
        pool.RecycleObject(lent);
        pool.RecycleObject(lent);
        // Were the string idle twice, both calls would get the same one; instead the second has to
        // make a new one.
        Assert.NotSame(pool.GetObject(), pool.GetObject());
    }

    [Theory]
    [InlineData(PoolRelease.Nomel, true, true)]
    [InlineData(PoolRelease.AllComp, false, true)]
    [InlineData(PoolRelease.AllChild, true, false)]
    [InlineData(PoolRelease.AllChildAndComp, false, false)]
    public void A_released_object_is_cleaned_as_its_pool_says(PoolRelease release, bool keepsComponents, bool keepsChildren)
    {
        PoolManager pools = NewManager();
        SceneObject item = pools.GetObject("slots", Assets.Get<Template>("item_tile")!, poolRelease: release);
        item.AddComponent<SpriteRenderer>();
        item.AddComponent<TimeViewBase>();
        int children = item.Children.Count;
        // Without children in the template the check of keepsChildren would prove nothing.
        Assert.True(children > 0);
        item.Position = new Vector2(3, 4);
        item.LocalScale = new Vector2(2);
        pools.Release("slots", item);
        Tick();
        Assert.Equal((false, Pool.POOL_KEYWORD, Vector2.Zero, Vector2.One), (item.Active, item.Name, item.Position, item.LocalScale));
        // The SpriteRenderer outlasts even the modes that strip components; TimeViewBase stands
        // for those that go.
        Assert.NotNull(item.GetComponent<SpriteRenderer>());
        Assert.Equal(keepsComponents, item.GetComponent<TimeViewBase>() is not null);
        Assert.Equal(keepsChildren ? children : 0, item.Children.Count);
        Assert.Same(item, pools.GetObject("slots", Assets.Get<Template>("item_tile")!));
    }

    [Fact]
    public void A_disposed_pool_takes_its_objects_along_and_can_begin_again()
    {
        PoolManager pools = NewManager();
        SceneObject item = pools.GetObject("slots", Assets.Get<Template>("item_tile")!);
        // The item is still lent at this point: Dispose also takes what hasn't been returned.
        pools.Dispose("slots");
        Tick();
        Assert.False(Lifetime.Alive(item));
        Assert.Equal(0, pools.ShowPoolCount("slots"));
        Assert.NotSame(item, pools.GetObject("slots", Assets.Get<Template>("item_tile")!));
        // The lent object is part of the count, which is therefore 1 and not 0.
        Assert.Equal((1, 1), (pools.ShowPoolCount("slots"), pools.ShowPoolActiveCount("slots")));
    }

    private static PoolManager NewManager()
    {
        PoolManager pools = new SceneObject("pools").AddComponent<PoolManager>();
        pools.Init();
        return pools;
    }

    private ObjectPool<string> NewPool(int size) => new(size, () => $"{++made}", null, item => log.Add("back " + item), item => log.Add("gone " + item));
}
