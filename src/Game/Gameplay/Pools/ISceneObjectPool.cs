using System.Numerics;

namespace Zorvel.Gameplay.Pools;

/// <summary>Objects of one template that are used again instead of being made anew.</summary>
public interface ISceneObjectPool<T>
{
    /// <summary>All objects of the pool, in use or not.</summary>
    int Capacity { get; }

    /// <summary>Makes the object on which unused ones hang. Call it first.</summary>
    void InitRoot(Node? defaultRoot);

    /// <summary>Makes objects until the default number of them is free.</summary>
    void WarmUp();

    T Get();

    T Get(Node? parent);

    /// <summary>It wakes in its place, so that nothing trails from where it lay.</summary>
    T Get(Vector2 position, Node? parent, float? rotation = null);

    /// <summary>Takes an object back; one that is not in use is left alone.</summary>
    void Release(T element);

    void ReleaseAllElements();

    /// <summary>Takes everything back and destroys it.</summary>
    void DisposePool();
}
