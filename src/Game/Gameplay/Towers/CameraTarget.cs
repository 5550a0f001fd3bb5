using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>What the camera and the scenery follow.</summary>
public abstract class CameraTarget : Component
{
    /// <summary>How far ahead of it the camera looks, beside what the battle asks for.</summary>
    public float XOffset { get; set; }

    public abstract Vector2 Pos { get; }

    /// <summary>Where it is seen in this frame, for what must glide along with it.</summary>
    public virtual Vector2 ShownPos => Pos;

    /// <summary>The way along the road in the last physics step.</summary>
    public abstract float Velocity { get; }
}
