using System.Numerics;
using Zorvel.Gameplay;

namespace Zorvel.Content.Scenery;

/// <summary>A piece of something that burst: it flies away from the middle, bounces on the road and shrinks away, so that nobody is seen through it.</summary>
public sealed class Debris(Vector2 center) : Component, IUpdate
{
    private const float Gravity = 20;
    private const float Bounce = 0.35f;
    private const float LastsSeconds = 0.75f;
    private const float ShrinkSeconds = 0.3f;

    private Vector2 _velocity;
    private float _spin;

    public void Update()
    {
        var delta = World.Clock.Delta;
        _velocity.Y -= Gravity * delta;
        Node.LocalPosition += _velocity * delta;
        Node.LocalRotation += _spin * delta;
        if (Node.Position.Y < WorldConstants.Road2PosY && _velocity.Y < 0)
        {
            _velocity = new Vector2(_velocity.X * 0.6f, -_velocity.Y * Bounce);
            _spin *= 0.5f;
        }
    }

    protected override void OnStart()
    {
        var away = Node.Position - center;
        var random = World.LooksRandom;
        var direction = Vector2.Normalize(away + new Vector2(random.Range(-0.6f, 0.9f), random.Range(0.4f, 1.2f)));
        _velocity = direction * random.Range(4.5f, 9.5f) + new Vector2(0, 3);
        _spin = random.Range(-420f, 420f);
        Node.TweenScale(0, ShrinkSeconds).Ease(Ease.InBack).After(LastsSeconds * random.Range(0.8f, 1.2f)).LinkedTo(this).OnDone(() => Node.Destroy());
    }
}
