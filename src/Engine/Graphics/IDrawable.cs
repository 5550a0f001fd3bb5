using System.Numerics;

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

/// <summary>A component that changes how its node and all below it are shown.</summary>
public interface IScope
{
    internal Scope Within(Scope around);
}

/// <summary>A component that cuts off what its node and all below it draw outside an area of the world.</summary>
public interface IClip : IScope
{
    Bounds Area { get; }

    Scope IScope.Within(Scope around) => around with { Clip = around.Clip?.Intersect(Area) ?? Area };
}

/// <summary>A component that colours and moves the picture of its node and all below it; the things stay where they are.</summary>
public interface ITint : IScope
{
    Color Tint { get; }

    /// <summary>In world units.</summary>
    Vector2 Shift { get; }

    Scope IScope.Within(Scope around) => around with { Tint = around.Tint * Tint, Shift = around.Shift + Shift };
}

/// <summary>What the components above a thing make of its picture.</summary>
internal readonly record struct Scope(Bounds? Clip, Color Tint, Vector2 Shift)
{
    public static readonly Scope Open = new(null, Color.White, Vector2.Zero);

    public bool IsTinted => Tint != Color.White || Shift != Vector2.Zero;
}
