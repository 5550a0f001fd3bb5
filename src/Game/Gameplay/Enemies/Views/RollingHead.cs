using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A head that came off: it hops over the road like a ball. It takes over what the clips do with the head.</summary>
public sealed class RollingHead : Component, ILateUpdate
{
    private const float Gravity = 20;
    private const float Bounce = 0.55f;
    private const float RollingPart = 0.985f;

    private Vector2 _place;
    private Vector2 _velocity;
    private float _turn;
    private float _ground;

    public required Node Head { get; init; }

    /// <summary>From the joint at the neck to the middle of the skull.</summary>
    public required Vector2 Middle { get; init; }

    public required float Radius { get; init; }

    /// <summary>Called by the death clip.</summary>
    public void Roll()
    {
        _ground = Node.GetInParents<SimpleEnemy>()?.GroundHeight ?? Node.Position.Y;
        _place = Head.PointToWorld(Middle);
        _turn = Head.Rotation;
        _velocity = new Vector2(World.LooksRandom.Range(1.2f, 2.6f), World.LooksRandom.Range(5, 7f));
        Enabled = true;
    }

    public void LateUpdate()
    {
        var delta = World.Clock.Delta;
        _velocity.Y -= Gravity * delta;
        _place += _velocity * delta;
        if (_place.Y < _ground + Radius)
        {
            _place.Y = _ground + Radius;
            _velocity = new Vector2(_velocity.X * RollingPart, MathF.Max(0, -_velocity.Y * Bounce - 0.5f));
        }
        _turn -= _velocity.X / Radius * Angles.ToDegrees * delta;
        Head.Rotation = _turn;
        Head.Position += _place - Head.PointToWorld(Middle);
    }

    protected override void OnCreate() => Enabled = false;
}
