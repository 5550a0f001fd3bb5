using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>What the camera and the scenery follow.</summary>
public abstract class CameraTarget : Component
{
    /// <summary>How far ahead of it the camera looks, beside what the battle asks for.</summary>
    public float XOffset { get; set; }

    public abstract Vector2 Pos { get; }

    /// <summary>The way along the road in the last physics step.</summary>
    public abstract float Velocity { get; }
}
