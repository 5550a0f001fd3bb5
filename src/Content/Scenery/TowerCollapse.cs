using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Scenery;

/// <summary>
/// Takes the tower apart when the hero is lost: the blocks tumble to the road, he drops onto the carriage, and that bursts and
/// throws him onto the road.
/// </summary>
public sealed class TowerCollapse : Component
{
    private const float Slack = 0.5f;
    private const float BlastHeight = 1.7f;
    private const int PuffsOfBlock = 4;
    private const int PuffsOfHero = 6;

    /// <summary>From the middle of the tower to where he ends.</summary>
    private const float ThrownTo = 0.35f;

    [Inject] private readonly IAudioService _audioService = null!;

    /// <summary>Rises where something lands.</summary>
    public required ParticleSystem Dust { get; init; }

    /// <summary>Takes the carriage's place.</summary>
    public required EffectPlayer Burst { get; init; }

    public required IReadOnlyList<Node> Wheels { get; init; }

    public required float WheelDiameter { get; init; }

    private Tower Tower => field ??= Node.Need<Tower>();

    /// <summary>Called by the carriage's clip.</summary>
    public void FallApart()
    {
        Tower.BlocksFalling.Enabled = false;
        foreach (var (floor, block) in Tower.Blocks.List.Index())
            Topple(block, floor);
        var (place, deck) = (Tower.PlayerParentTransform, Tower.BlocksStartPoint.Position);
        // Just enough that he leaves the top upwards.
        var height = (place.Position.Y - deck.Y) / 4 + Slack;
        place.Jump(deck, height, 1, HeroFall.OnCarriage - HeroFall.Breath).Ease(Ease.Linear).LinkedTo(this);
    }

    /// <summary>Called by the carriage's clip.</summary>
    public void BurstCarriage()
    {
        Tower.View.Shadow.Node.SetActive(false);
        Tower.View.Chassis.Node.SetActive(false);
        Tower.PlayerTentView.Disable();
        Burst.PlayWithoutRelease();
        _audioService.PlaySound(SoundType.NestExplosion, at: Node);
        foreach (var (number, wheel) in Wheels.Index())
            wheel.Add(new RollingOff(WheelDiameter / 2, new Vector2(number % 2 == 0 ? -3.2f : 4.6f, 6.5f + number)));
        var ground = new Vector2(Node.Position.X + ThrownTo, WorldConstants.Road2PosY);
        Tower.PlayerParentTransform.Jump(ground, BlastHeight, 1, HeroFall.OnRoad - HeroFall.OnCarriage).Ease(Ease.Linear).LinkedTo(this)
            .OnDone(() => Dust.Emit(PuffsOfHero, ground));
    }

    private void Topple(Block block, int floor)
    {
        var random = World.LooksRandom;
        var speed = random.Range(2.6f, 3.8f) + floor * 0.4f;
        var velocity = new Vector2(floor % 3 == 1 ? -speed * 0.6f : speed, random.Range(3, 5.5f));
        block.HealthView.HealthBar?.Hide();
        if (block.DamageColliderComponent.DamageCollider is { } collider)
            collider.Enabled = false;
        block.Node.Add(new Tumbling(block.Bounds.Size, velocity) { Landed = place => Dust.Emit(PuffsOfBlock, place) });
    }
}

/// <summary>Throws something round about its middle; it hops over the road and rolls away.</summary>
internal sealed class RollingOff(float radius, Vector2 velocity) : Component, IUpdate
{
    private const float Gravity = 24;
    private const float Bounce = 0.5f;

    private Vector2 _velocity = velocity;

    public void Update()
    {
        var delta = World.Clock.Delta;
        _velocity.Y -= Gravity * delta;
        var place = Node.Position + _velocity * delta;
        var rest = WorldConstants.Road2PosY + radius;
        if (place.Y < rest)
            (place.Y, _velocity.Y) = (rest, MathF.Max(-_velocity.Y * Bounce, 0));
        Node.Position = place;
        Node.LocalRotation -= _velocity.X / radius * Angles.ToDegrees * delta;
    }
}
