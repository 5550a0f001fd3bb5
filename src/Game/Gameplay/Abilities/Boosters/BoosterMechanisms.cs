using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Throws the volley of one activation.</summary>
public interface IBoosterMechanism
{
    void Play(BoosterPower power);
}

/// <summary>What a thrown thing deals with its hit; a plasma shell also with each tick of its acid and with each flying bubble.</summary>
public readonly record struct BoosterPower(float Attack, float Acid = 0, float FlyBubble = 0);

/// <summary>What a mechanism needs to throw.</summary>
/// <param name="Buffs">What buffs do to an enemy who is hit. All mechanisms of a booster share them.</param>
/// <param name="Count">How many a volley has.</param>
public sealed record BoosterMechanismData(
    Container Container, BlockWeapon BlockWeapon, Template BoosterTemplate, Node SpawnBoosterPoint, Node? RoadHitBulletEffectRoot,
    IReadOnlyDictionary<int, Action<Healthable>> Buffs, int Count)
{
    /// <summary>It sets off when the frame goes on.</summary>
    /// <param name="angle">Degrees aside from where the weapon points.</param>
    public T Throw<T>(float damage, float angle = 0) where T : BoosterProjectile
    {
        var projectile = Container.Spawn<T>(BoosterTemplate, null, SpawnBoosterPoint.Position, SpawnBoosterPoint.Rotation + angle);
        projectile.Init(new BoosterDamageData(damage, BlockWeapon.BoosterType, BlockWeapon.WeaponData), RoadHitBulletEffectRoot, Buffs);
        return projectile;
    }

    /// <summary>The first one now and the others after it, as long as the weapon lasts.</summary>
    public void Volley(int count, float secondsBetween, Action<int> throwOne)
    {
        BlockWeapon.BoosterComponent.StartRoutine(InTurn());

        IEnumerator<Pause> InTurn()
        {
            for (var index = 0; index < count; index++)
            {
                throwOne(index);
                yield return Pause.Seconds(secondsBetween);
            }
        }
    }
}

/// <summary>Blades one after the other; all but the first deal a part of the damage.</summary>
public sealed class DoubleSawBoosterMechanism(BoosterMechanismData data, int sawsCount, float extraDamageFactor) : IBoosterMechanism
{
    private const float SpawnDelay = 0.3f;

    public void Play(BoosterPower power) =>
        data.Volley(sawsCount, SpawnDelay, index => data.Throw<SawBoosterProjectile>(power.Attack * (index == 0 ? 1 : extraDamageFactor)));
}

/// <summary>Boomerangs that rise and dip by turns; the extra ones come last and deal a part of the damage.</summary>
public sealed class MultipleBoomerangBoosterMechanism(BoosterMechanismData data, float extraDamageFactor, int extraBulletsCount)
    : IBoosterMechanism
{
    private const float SpawnDelay = 0.08f;

    public void Play(BoosterPower power)
    {
        var firstDips = RandomExtensions.GetRandom();
        data.Volley(data.Count, SpawnDelay, index => data
            .Throw<BoomerangBoosterProjectile>(power.Attack * (index < data.Count - extraBulletsCount ? 1 : extraDamageFactor))
            .Fly(data.BlockWeapon.TowerTransform!, index, isReflected: firstDips == (index % 2 == 0),
                seconds: 1 / data.BlockWeapon.WeaponRandomSpeed - index * SpawnDelay));
    }
}

/// <summary>Waves one after the other, all at one pace; all but the first deal a part of the damage.</summary>
public sealed class MultipleShockerBoosterMechanism(BoosterMechanismData data, float extraDamageFactor) : IBoosterMechanism
{
    private const float SpawnDelay = 0.2f;

    public void Play(BoosterPower power)
    {
        var randomFactor = RandomExtensions.GetRandom(0.8f, 1.3f);
        data.Volley(data.Count, SpawnDelay, index => data
            .Throw<ShockerBoosterProjectile>(power.Attack * (index == 0 ? 1 : extraDamageFactor))
            .Fly(data.BlockWeapon.TowerTransform!, randomFactor));
    }
}

/// <summary>One shell, straight ahead.</summary>
public sealed class PlasmaGunBoosterMechanism(BoosterMechanismData data, IAudioService audioService) : IBoosterMechanism
{
    public void Play(BoosterPower power)
    {
        audioService.PlaySound(WeaponSoundType.PlasmaGunOneShot, mixerType: MixerType.SFX);
        data.Throw<PlasmaGunBoosterProjectile>(power.Attack).InitPlasmaBooster(power);
    }
}

/// <summary>Shells all at once, spread evenly over a fan.</summary>
public sealed class MultiplePlasmaGunBoosterMechanism(BoosterMechanismData data, int boostersCount) : IBoosterMechanism
{
    private const float Fan = 60;

    public void Play(BoosterPower power)
    {
        for (var index = 0; index < boostersCount; index++)
        {
            var angle = boostersCount == 1 ? 0 : Fan * index / (boostersCount - 1) - Fan / 2;
            data.Throw<PlasmaGunBoosterProjectile>(power.Attack, angle).InitPlasmaBooster(power);
        }
    }
}
