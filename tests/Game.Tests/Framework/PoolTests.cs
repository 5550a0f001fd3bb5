/*
 * Checks a pool of scene objects that starts with two ready copies and makes more on demand. Shot
 * counts the pool's OnTake and OnRelease calls, so the tests can tell reuse from creation and spot
 * doubled releases. Capacity covers copies in use as well as free ones, and shrinks when one is
 * destroyed.
 */
using Zorvel.Framework.Pools;

namespace Zorvel.Tests.Framework;

public sealed class PoolTests : IDisposable
{
    private readonly World _world = new();
    private readonly SceneObjectPool<Shot> _pool;

    public PoolTests()
    {
        _pool = new SceneObjectPool<Shot>(new Template("Shot", static () => new Node { new Shot() }), 2, _world.Container, root: null);
        _pool.WarmUp();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Objects_come_back_and_are_used_again()
    {
        // The third Get exceeds the two copies made by WarmUp, so Capacity grows to 3.
        var shots = new[] { _pool.Get(), _pool.Get(), _pool.Get() };
        Assert.Equal(3, _pool.Capacity);
        Assert.All(shots, shot => Assert.True(shot.Node.IsActive));

        _pool.Release(shots[0]);
        // A second release of the same object is ignored: Released stays 1, and the object is not
        // put among the free ones twice.
        _pool.Release(shots[0]);
        Assert.False(shots[0].Node.IsActive);
        Assert.Same(shots[0], _pool.Get());
        Assert.Equal((3, 2, 1), (_pool.Capacity, shots[0].Taken, shots[0].Released));
    }

    [Fact]
    public void A_destroyed_object_is_never_handed_out_again()
    {
        var used = _pool.Get();
        used.Node.Destroy();
        _world.Frame();
        Assert.Equal(1, _pool.Capacity);

        var free = _pool.Get();
        _pool.Release(free);
        free.Node.Destroy();
        _world.Frame();
        // One of the two copies went while in use and the other while free, so Capacity is down to
        // 0. This Get must build a new one, which makes it 1.
        Assert.NotSame(free, _pool.Get());
        Assert.Equal(1, _pool.Capacity);
    }

    [Fact]
    public void Disposing_takes_everything_back_first()
    {
        var used = _pool.Get();
        _pool.DisposePool();
        // The object was still in use, so disposal has to call OnRelease on it before its node is
        // destroyed; the node is gone after the next frame.
        Assert.Equal(1, used.Released);
        _world.Frame();
        Assert.True(used.IsGone);
    }

    private sealed class Shot : Component, IPoolable<Shot>
    {
        public int Taken { get; private set; }
        public int Released { get; private set; }

        public void OnTake() => Taken++;

        public void OnRelease() => Released++;
    }
}
