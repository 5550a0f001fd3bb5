/*
 * Moves a box by its middle, though its node sits at the middle of its lower side. OnStart finds
 * the middle from the node; each Update then lets it fall and turn, or hands over to Land, and
 * works the node's place out again from middle and turn.
 */
using System.Numerics;
using Zorvel.Gameplay;

namespace Zorvel.Content.Scenery;

/// <summary>Throws a box that stands on its node; it turns in the air, bounces on the road and comes to rest on a side.</summary>
public sealed class Tumbling(Vector2 size, Vector2 velocity) : Component, IUpdate
{
    private const float Gravity = 24;
    private const float Bounce = 0.3f;
    private const float Grip = 0.65f;
    private const float DegreesPerUnit = 65;
    private const float Settling = 9;
    private const float SoftLanding = 2;

    private Vector2 _velocity = velocity;
    private Vector2 _middle;
    private float _turn;

    /// <summary>Gets the place of every hard landing.</summary>
    public Action<Vector2>? Landed { get; init; }

    public void Update()
    {
        var delta = World.Clock.Delta;
        _velocity.Y -= Gravity * delta;
        _middle += _velocity * delta;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(_turn));
        // Half the height of the turned box: one 2 wide and 1 high needs 0.5 when upright and 1 at
        // 90 degrees.
        var rest = WorldConstants.Road2PosY + (MathF.Abs(sin) * size.X + MathF.Abs(cos) * size.Y) / 2;
        if (_middle.Y > rest)
            _turn -= _velocity.X * DegreesPerUnit * delta;
        else
            Land(rest, delta);
        Node.LocalRotation = _turn;
        Node.Position = _middle - new Vector2(-sin, cos) * size.Y / 2;
    }

    protected override void OnStart() => _middle = Node.Position + new Vector2(0, size.Y / 2);

    private void Land(float rest, float delta)
    {
        // Gravity pushes a resting box down a little each frame; the threshold keeps that from
        // counting as a landing.
        if (_velocity.Y < -SoftLanding)
            Landed?.Invoke(new Vector2(_middle.X, WorldConstants.Road2PosY));
        _middle.Y = rest;
        _velocity = new Vector2(_velocity.X * Grip, MathF.Max(-_velocity.Y * Bounce, 0));
        var side = MathF.Round(_turn / 90) * 90;
        // The cap at 1 keeps a long frame from turning it past the side.
        _turn += (side - _turn) * Math.Min(Settling * delta, 1);
    }
}
