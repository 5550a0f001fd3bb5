/*
 * Throws a spinning grenade whose attack area stays off in flight and is used once, at the end.
 * StartMove sets the speed from the throw and the thrower's own movement. ForceDestroy then spawns
 * the blow, the effects, the sound and the camera shake, hits what is near, and leaves the rest to
 * the base class.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The hero's grenade. It bursts when its fuse has burnt down, whatever it touches before.</summary>
public sealed class PlayerBoosterProjectile : BoosterProjectile
{
    private const float Spin = 600;

    [Inject] private readonly IBulletsService _bulletsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    public required float VectorPower { get; init; }

    public required SpriteView Look { get; init; }

    /// <summary>Of the thrower.</summary>
    public Vector2 SourceVelocity { get; set; }

    /// <summary>Hurts and pushes all around. Who stands in the attack area too is hit twice.</summary>
    public required Template OnBoosterHitBlow { get; init; }

    public required float BlowAttackRadius { get; init; }

    public required float BlowPushPower { get; init; }

    public required float BlowPushRadius { get; init; }

    protected override void StartMove()
    {
        var body = Node.Need<Body>();
        AttackArea.Enabled = false;
        // Sets the speed outright, so mass plays no part. Facing (1, 0) with a power of 10 and a
        // thrower moving at (3, 0), the grenade leaves at (13, 0).
        body.Velocity = Node.Right * VectorPower + SourceVelocity;
        body.AngularVelocity = Spin;
    }

    protected override void ForceDestroy()
    {
        _bulletsService.Get<Blow>(OnBoosterHitBlow, Node.Position).Init(DamageData, BlowPushPower, BlowAttackRadius, BlowPushRadius);
        // The hole is put at height 0 under the grenade, while the explosion below plays where the
        // grenade is, even in the air.
        _effectsService.PlayAt(EffectName.GrenadeHole, Node.Position with { Y = 0 }, RoadEffectsParent);
        _effectsService.PlayAt(EffectName.GrenadeExplosion, Node.Position);
        _audioService.PlaySound(WeaponSoundType.GrenadeBurst, at: Node);
        _shakeCameraService.GrenadeBoomShake();
        // StartMove switched the area off, so it must be on again before HitWhatIsNear looks for
        // targets.
        AttackArea.Enabled = true;
        HitWhatIsNear();
        // Comes last, as the steps above still need the node and its position.
        base.ForceDestroy();
    }
}
