using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// What is left of an enemy is only seen: thrown back by the last hit it drops to the road, whatever it stood on, lies there
/// and shrinks away.
/// </summary>
public sealed class Corpse : Component, IUpdate
{
    private const float Gravity = 22;
    private const float Bounce = 0.3f;
    private const float RestSpeed = 1.5f;
    private const float VanishSeconds = 0.3f;

    private Vector2 _velocity;
    private float _ground;

    /// <summary>Where the last hit throws it.</summary>
    public Vector2 Throw { get; init; } = new(1.6f, 4);

    /// <summary>Called by the death clips.</summary>
    public void Drop()
    {
        if (Node.GetInParents<SimpleEnemy>() is not { } enemy)
            return;
        _ground = enemy.GroundHeight;
        _velocity = Throw * World.LooksRandom.Range(0.8f, 1.2f);
        Enabled = true;
        Node.TweenScale(0, VanishSeconds).Ease(Ease.InBack).After(enemy.TimeToDestroyAfterDeath - VanishSeconds).LinkedTo(this);
    }

    public void Update()
    {
        var delta = World.Clock.Delta;
        _velocity.Y -= Gravity * delta;
        var place = Node.Position + _velocity * delta;
        if (place.Y > _ground)
        {
            Node.Position = place;
            return;
        }
        Node.Position = place with { Y = _ground };
        _velocity *= new Vector2(0.4f, -Bounce);
        Enabled = _velocity.Y > RestSpeed;
    }

    protected override void OnCreate() => Enabled = false;
}
