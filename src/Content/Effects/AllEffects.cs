using Zorvel.Framework.Loading;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Effects;

/// <summary>Every effect by the name under which the game asks for it.</summary>
public static class AllEffects
{
    public static IReadOnlyDictionary<EffectName, Func<World, Node>> ByName { get; } = new Dictionary<EffectName, Func<World, Node>>
    {
        [EffectName.BossExplosion] = BattleEffects.BossExplosion,
        [EffectName.DestroyBlock] = TowerEffects.DestroyBlock,
        [EffectName.GunBoosterGround] = BoosterEffects.GunBoosterGround,
        [EffectName.GunBoosterHead] = BoosterEffects.GunBoosterHead,
        [EffectName.GunBoosterExplosionHole] = BoosterEffects.GunBoosterExplosionHole,
        [EffectName.RoadBulletHole] = BattleEffects.RoadBulletHole,
        [EffectName.TowerExplosionHole] = BattleEffects.TowerExplosionHole,
        [EffectName.BoosterScratch] = BoosterEffects.BoosterScratch,
        [EffectName.BoosterScorch] = BoosterEffects.BoosterScorch,
        [EffectName.BoosterBurn] = BoosterEffects.BoosterBurn,
        [EffectName.GrenadeHole] = BoosterEffects.GrenadeHole,
        [EffectName.GrenadeExplosion] = BoosterEffects.GrenadeExplosion,
        [EffectName.UICurrencyRewardItem] = InterfaceEffects.UICurrencyRewardItem,
        [EffectName.UIStuffRewardItem] = InterfaceEffects.UIStuffRewardItem,
        [EffectName.ZombieDiedParticle] = DeathEffects.ZombieDiedParticle,
        [EffectName.MachineDied] = DeathEffects.MachineDied,
        [EffectName.BirdDied] = DeathEffects.BirdDied,
        [EffectName.MushroomDied] = DeathEffects.MushroomDied,
        [EffectName.SnowmanDied] = DeathEffects.SnowmanDied,
        [EffectName.BugDied] = DeathEffects.BugDied,
        [EffectName.FishDied] = DeathEffects.FishDied,
        [EffectName.InkDied] = DeathEffects.InkDied,
        [EffectName.AlienDied] = DeathEffects.AlienDied,
        [EffectName.PlayerDeath] = BattleEffects.PlayerDeath,
        [EffectName.FlamethrowerBuff] = BuffEffects.FlamethrowerBuff,
        [EffectName.EnemyStun] = BuffEffects.EnemyStun,
        [EffectName.LaserExplosionBuff] = BuffEffects.LaserExplosionBuff,
        [EffectName.LaserBoostTrail] = BattleEffects.LaserBoostTrail,
        [EffectName.TotalFreeze] = BuffEffects.TotalFreeze,
        [EffectName.RocketGroundHit] = BattleEffects.RocketGroundHit,
        [EffectName.RocketAirHit] = BattleEffects.RocketAirHit,
        [EffectName.RocketBoosterGroundHit] = BattleEffects.RocketBoosterGroundHit,
        [EffectName.RocketFragmentGroundHit] = BattleEffects.RocketFragmentGroundHit,
        [EffectName.RocketFragmentAirHit] = BattleEffects.RocketFragmentAirHit,
        [EffectName.CryoGroundHit] = BoosterEffects.CryoGroundHit,
        [EffectName.FrozenEnemyCrush] = BuffEffects.FrozenEnemyCrush,
        [EffectName.SpawnDeathZombie] = DeathEffects.SpawnDeathZombie,
        [EffectName.UIPurchaseEffect] = InterfaceEffects.UIPurchaseEffect,
        [EffectName.SpendTicketEffect] = InterfaceEffects.SpendTicketEffect,
        [EffectName.PlasmaEnemyHit] = PlasmaEffects.PlasmaEnemyHit,
        [EffectName.PlasmaExplosionHole] = PlasmaEffects.PlasmaExplosionHole,
        [EffectName.PlasmaAcidGroundBubbles] = BoosterEffects.PlasmaAcidGroundBubbles,
        [EffectName.PlasmaAcidExplosionHole] = BoosterEffects.PlasmaAcidExplosionHole,
        [EffectName.PlasmaRoadHit] = PlasmaEffects.PlasmaRoadHit,
        [EffectName.PlasmaFlyingBubbles] = BoosterEffects.PlasmaFlyingBubbles,
        [EffectName.PlasmaBoosterBlow] = BoosterEffects.PlasmaBoosterBlow,
        [EffectName.PlasmaGunExplosionBuff] = BuffEffects.PlasmaGunExplosionBuff,
        [EffectName.EnemyChill] = BuffEffects.EnemyChill,
        [EffectName.EnemySlime] = BuffEffects.EnemySlime,
        [EffectName.EnemyPush] = BuffEffects.EnemyPush,
        [EffectName.EnemyTowerExplosionDefault] = TowerExplosions.EnemyTowerExplosionDefault,
        [EffectName.EnemyTowerExplosionZombieCity] = TowerExplosions.EnemyTowerExplosionZombieCity,
        [EffectName.EnemyTowerExplosionMysticForest] = TowerExplosions.EnemyTowerExplosionMysticForest,
        [EffectName.EnemyTowerExplosionSteamPunk] = TowerExplosions.EnemyTowerExplosionSteamPunk,
        [EffectName.EnemyTowerExplosionPrimal] = TowerExplosions.EnemyTowerExplosionPrimal,
        [EffectName.EnemyTowerExplosionMushroom] = TowerExplosions.EnemyTowerExplosionMushroom,
        [EffectName.EnemyTowerExplosionSpaceInsects] = TowerExplosions.EnemyTowerExplosionSpaceInsects,
        [EffectName.EnemyTowerExplosionZombieFarm] = TowerExplosions.EnemyTowerExplosionZombieFarm,
        [EffectName.EnemyTowerExplosionZombieBeach] = TowerExplosions.EnemyTowerExplosionZombieBeach,
        [EffectName.EnemyTowerExplosionZombieCircus] = TowerExplosions.EnemyTowerExplosionZombieCircus,
        [EffectName.EnemyTowerExplosionMilitary] = TowerExplosions.EnemyTowerExplosionMilitary,
        [EffectName.EnemyTowerExplosionWinter] = TowerExplosions.EnemyTowerExplosionWinter,
        [EffectName.BubbleBombNuclearExplosion] = BombEffects.BubbleBombNuclearExplosion,
        [EffectName.BubbleBombBackRoadFlame] = BombEffects.BubbleBombBackRoadFlame,
        [EffectName.BubbleBombFrontRoadFlame] = BombEffects.BubbleBombFrontRoadFlame,
    };

    /// <summary>What they are made of.</summary>
    public static IReadOnlyList<string> Drawings { get; } =
    [
        .. typeof(AllEffects).Assembly.GetManifestResourceNames()
            .Where(name => name.StartsWith("Drawings/effects/") && name.EndsWith(".svg"))
            .Select(name => name["Drawings/".Length..^".svg".Length]),
        "ui/icon-ticket", "boosters/acid-pool", "boosters/acid-bubble",
    ];

    public static EffectsConfig Config => new(ByName.ToDictionary(
        effect => effect.Key, effect => new AddressableLoadContainerEffectPlayer(AssetReference.To(effect.Value))));
}
