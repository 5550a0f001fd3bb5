namespace Zorvel.Gameplay.Pools;

/// <summary>A pooled component that wants to know when it is taken and given back.</summary>
public interface IPoolable<T> where T : Component
{
    /// <summary>Called once, before the object is first taken.</summary>
    void SetPool(SceneObjectPool<T> pool)
    {
    }

    void OnTake()
    {
    }

    void OnRelease()
    {
    }
}
