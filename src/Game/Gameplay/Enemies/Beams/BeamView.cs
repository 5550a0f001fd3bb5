using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The picture of an enemy's beam, which leaves its node to the left.</summary>
public sealed class BeamView : Component, ILateUpdate
{
    private const float Flicker = 0.12f;
    private const float FlickerPace = 55;

    private float _growth;
    private float _pace;

    /// <summary>Its ends keep their shape when it is stretched.</summary>
    public required SpriteView Ray { get; init; }

    /// <summary>How far the picture reaches beyond the point that is hit, and back over the muzzle.</summary>
    public required (float Tip, float Muzzle) Overhang { get; init; }

    /// <summary>Burns where the beam ends on something.</summary>
    public required ParticleSystem HitEffect { get; init; }

    public float Length { get; private set; }

    /// <summary>Where it points.</summary>
    public Vector2 Direction => -Node.Right;

    public void Point(Vector2 from, Vector2 at)
    {
        Node.Position = from;
        if (at != from)
            Node.Right = from - at;
    }

    /// <param name="length">From the muzzle.</param>
    /// <param name="isHit">Whether something is there.</param>
    public void EndAt(float length, bool isHit)
    {
        Length = length;
        if (isHit && _pace > 0)
            HitEffect.Play();
        else
            HitEffect.Stop();
    }

    public void Show(float seconds) => _pace = 1 / seconds;

    public void Hide(float seconds)
    {
        _pace = -1 / seconds;
        HitEffect.Stop();
    }

    public void LateUpdate()
    {
        _growth = Math.Clamp(_growth + _pace * World.Clock.Delta, 0, 1);
        Ray.Enabled = _growth > 0;
        if (!Ray.Enabled || Ray.Sprite is not { } sprite)
            return;
        var width = Length * _growth + Overhang.Tip + Overhang.Muzzle;
        Ray.Size = new Vector2(width, sprite.Size.Y * Screen.Unit);
        Ray.Node.LocalPosition = new Vector2(Overhang.Muzzle - width * (1 - sprite.Pivot.X / sprite.Size.X), 0);
        Ray.Node.LocalScale = new Vector2(1, _growth * (1 + Flicker * MathF.Sin(World.Clock.Time * FlickerPace)));
        HitEffect.Node.LocalPosition = new Vector2(-Length, 0);
    }
}

/// <summary>The part of a look from which a beam leaves.</summary>
public abstract class BeamSource : Component, ILateUpdate
{
    public required BeamView Beam { get; init; }

    public required Node Muzzle { get; init; }

    /// <summary>Turns with the beam.</summary>
    public GunAim? Gun { get; init; }

    /// <summary>Where the beam points; none while it rests.</summary>
    public Vector2? AimPoint { get; set; }

    public virtual void LateUpdate()
    {
        if (Gun != null)
            Gun.Target = AimPoint;
        Beam.Point(Muzzle.Position, AimPoint ?? Muzzle.Position);
    }

    /// <summary>The beam leaves its enemy, who is drawn behind the tower, to be seen on it.</summary>
    protected override void OnStart() => Beam.Node.SetParent(Node.GetInParents<SimpleEnemy>()?.Node.Parent);

    protected override void OnDestroy() => Beam.Node.Destroy();
}
