using System.Numerics;

namespace Engine;

/// <summary>Where the pointer is. One object serves all events, so take its values instead of keeping it.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels from the lower left corner.</summary>
    public Vector2 ScreenPosition { get; internal set; }

    /// <summary>In the world.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far it moved in the world since the last frame.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Where the press began, in the world.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Notches of the mouse wheel, above zero when it turns away from the player.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost element under the pointer.</summary>
    public Node? Target { get; internal set; }
}
