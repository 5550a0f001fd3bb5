using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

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
