/*
 * Launches a plasma shell with a slightly random impulse and turns its burst into a separate blow
 * effect that carries on the damage. InitPlasmaBooster must have stored the power before the shell
 * bursts, since Burst hands it to the blow with the weapon data and the buffs. The node outlives
 * its burst by SecondsOfTrail.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>A shell that passes through everything and bursts on the road.</summary>
public sealed class PlasmaGunBoosterProjectile : BoosterProjectile
{
    private const float SecondsOfTrail = 1;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IEffectsService _effectsService = null!;

    private BoosterPower _power;

    public required float VectorPower { get; init; }

    /// <summary>Goes when it bursts, while its trail fades.</summary>
    public required Node ViewObject { get; init; }

    /// <summary>With all below it.</summary>
    public required ParticleSystem TrailParticles { get; init; }

    protected override bool StopsAtRoad => true;

    public void InitPlasmaBooster(BoosterPower power) => _power = power;

    /// <summary>
    /// The factor varies the range of each shot: a VectorPower of 10 gives an impulse between 8 and
    /// 12.
    /// </summary>
    protected override void StartMove() => Node.Need<Body>().AddImpulse(Node.Right * VectorPower * RandomExtensions.GetRandom(0.8f, 1.2f));

    /// <summary>
    /// Without a stun buff under this identifier the lookup gives null, and nothing is added to the
    /// hit.
    /// </summary>
    protected override void AddDamageLogicTo(Healthable enemy) => Buffs.GetValueOrDefault(BuffIdentifiers.PlasmaGunStunBuffIdentifier)?.Invoke(enemy);

    protected override void Burst()
    {
        _audioService.PlaySound(WeaponSoundType.PlasmaGunBooster, mixerType: MixerType.SFX, at: Node);
        // The blow keeps the shell's X but is set to the road's explosion height. If no effect
        // comes back, Init is skipped and the rest of the burst still runs.
        _effectsService.PlayAt(EffectName.PlasmaBoosterBlow, Node.Position with { Y = WorldConstants.FrontRoadExplosionY })
            ?.Node.Need<PlasmaBoosterBlow>().Init(RoadEffectsParent, DamageData.WeaponData, _power, Buffs);
        ViewObject.SetActive(false);
        TrailParticles.Stop();
        // Holds the shell where it burst; otherwise it would move on while the trail fades.
        Node.Need<Body>().IsSimulated = false;
        Node.Destroy(SecondsOfTrail);
    }
}
