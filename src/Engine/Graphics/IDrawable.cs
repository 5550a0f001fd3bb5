namespace Engine;

/// <summary>
/// A component that shows something. The renderer calls it for each picture, from back to front, while it is enabled.
/// </summary>
public interface IDrawable
{
    /// <summary>
    /// From −20000 to 32767, larger is nearer. It counts among the things of the same group; where it is equal,
    /// what comes later in the tree is nearer.
    /// </summary>
    int Order { get; }

    void Draw(DrawList list);
}

/// <summary>A component that cuts off what its node and all below it draw outside an area of the world.</summary>
public interface IClip
{
    Bounds Area { get; }
}
