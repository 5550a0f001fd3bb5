using System.Numerics;
using Zorvel.Framework.Pools;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The root of an effect of enemies' attacks.</summary>
public sealed class PoolableComponent : Component, IPoolable<PoolableComponent>
{
    private SceneObjectPool<PoolableComponent>? _pool;

    /// <summary>Plays with all below it.</summary>
    public ParticleSystem? Particles { get; init; }

    public void Play(Vector2 position, int sortingOrder)
    {
        Node.Position = position;
        Get<SortingGroup>()?.Order = sortingOrder;
        Particles?.Play();
        Get<PlaySoundForAnimationEvent>()?.PlaySound();
        Get<ReturnToPoolComponent>()?.StartReturnToPool();
    }

    public void SetPool(SceneObjectPool<PoolableComponent> pool) => _pool = pool;

    public void TryToRelease() => _pool?.Release(this);
}

/// <summary>Gives the effect beside it back when it has played.</summary>
public sealed class ReturnToPoolComponent : Component
{
    public required float TimeToDestroy { get; init; }

    public void StartReturnToPool() => StartRoutine(ReturnLater());

    private IEnumerator<Pause> ReturnLater()
    {
        yield return Pause.Seconds(TimeToDestroy);
        Node.Need<PoolableComponent>().TryToRelease();
    }
}
