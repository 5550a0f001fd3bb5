using System.Numerics;
using Zorvel.Framework;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Pools;

namespace Zorvel.Services.Effects;

/// <summary>Hands out effects by name, from pools. Place one, then play it; it goes back by itself.</summary>
public interface IEffectsService
{
    /// <summary>Loads all effects.</summary>
    Task Initialize();

    /// <summary>None if there is no such effect.</summary>
    EffectPlayer? GetEffect(EffectName effectName);

    /// <summary>The same for effects of the interface.</summary>
    EffectPlayer? GetUIEffect(EffectName effectName);

    /// <summary>Ends those of the world that hang on nothing, and so would outlast their level.</summary>
    void ReleaseLooseEffects();
}

public sealed class EffectsService(World world, Container container, EffectsConfig config, IUIFactory uiFactory) : IEffectsService
{
    private const int RareCount = 2;

    /// <summary>How many are made before the first battle, so that it never waits for one.</summary>
    private static readonly Dictionary<EffectName, int> WarmCounts = new()
    {
        [EffectName.DestroyBlock] = 2,
        [EffectName.MachineDied] = 3,
        [EffectName.BirdDied] = 3,
        [EffectName.MushroomDied] = 3,
        [EffectName.BugDied] = 3,
        [EffectName.FishDied] = 3,
        [EffectName.SnowmanDied] = 3,
        [EffectName.InkDied] = 3,
        [EffectName.AlienDied] = 3,
        [EffectName.GunBoosterGround] = 15,
        [EffectName.GunBoosterHead] = 5,
        [EffectName.GunBoosterExplosionHole] = 5,
        [EffectName.RoadBulletHole] = 30,
        [EffectName.GrenadeExplosion] = 5,
        [EffectName.GrenadeHole] = 5,
        [EffectName.BoosterScratch] = 10,
        [EffectName.BoosterScorch] = 10,
        [EffectName.BoosterBurn] = 10,
        [EffectName.FlamethrowerBuff] = 3,
        [EffectName.EnemyStun] = 8,
        [EffectName.TotalFreeze] = 4,
        [EffectName.EnemyChill] = 8,
        [EffectName.EnemyPush] = 4,
        [EffectName.LaserExplosionBuff] = 3,
        [EffectName.LaserBoostTrail] = 4,
        [EffectName.RocketAirHit] = 12,
        [EffectName.RocketGroundHit] = 12,
        [EffectName.RocketBoosterGroundHit] = 30,
        [EffectName.RocketFragmentAirHit] = 20,
        [EffectName.RocketFragmentGroundHit] = 15,
        [EffectName.CryoGroundHit] = 12,
        [EffectName.FrozenEnemyCrush] = 8,
        [EffectName.PlasmaEnemyHit] = 8,
        [EffectName.PlasmaExplosionHole] = 30,
        [EffectName.SpawnDeathZombie] = 3,
        [EffectName.PlasmaAcidExplosionHole] = 20,
        [EffectName.PlasmaAcidGroundBubbles] = 6,
        [EffectName.PlasmaFlyingBubbles] = 6,
        [EffectName.PlasmaRoadHit] = 10,
        [EffectName.PlasmaBoosterBlow] = 12,
    };

    private static readonly Dictionary<EffectName, int> WarmInterfaceCounts = new()
    {
        [EffectName.UICurrencyRewardItem] = 8,
        [EffectName.UIStuffRewardItem] = 3,
    };

    private readonly Dictionary<EffectName, SceneObjectPool<EffectPlayer>> _pools = [];
    private Node? _root;

    public async Task Initialize()
    {
        await Task.WhenAll(config.Effects.Values.Select(static effect => effect.Load()));
        _root = world.Scenes.Spawn("EffectsParent");
        _root.KeepForever();
        foreach (var (effectName, count) in WarmCounts)
            CreatePool(effectName, count, _root).WarmUp();
        foreach (var (effectName, count) in WarmInterfaceCounts)
            CreatePool(effectName, count, uiFactory.UIRoot).WarmUp();
        foreach (var effectName in config.Effects.Keys.Where(IsGreatExplosion))
            CreatePool(effectName, 1, _root).WarmUp();
    }

    public EffectPlayer? GetEffect(EffectName effectName) => Get(effectName, isOfInterface: false);

    public EffectPlayer? GetUIEffect(EffectName effectName) => Get(effectName, isOfInterface: true);

    public void ReleaseLooseEffects()
    {
        foreach (var effect in _root?.GetAllInChildren<EffectPlayer>().ToList() ?? [])
            effect.OnRelease();
    }

    /// <summary>Of a nest or the bomb, of which there is one at a time.</summary>
    private static bool IsGreatExplosion(EffectName effectName) => effectName
        is EffectName.TowerExplosionHole
        or >= EffectName.EnemyTowerExplosionDefault and <= EffectName.EnemyTowerExplosionWinter
        or >= EffectName.BubbleBombNuclearExplosion and <= EffectName.BubbleBombFrontRoadFlame;

    private EffectPlayer? Get(EffectName effectName, bool isOfInterface)
    {
        if (!config.Effects.ContainsKey(effectName))
            return null;
        return (_pools.GetValueOrDefault(effectName) ?? CreatePool(effectName, RareCount, isOfInterface ? uiFactory.UIRoot : _root)).Get();
    }

    private SceneObjectPool<EffectPlayer> CreatePool(EffectName effectName, int count, Node? root)
    {
        var pool = new SceneObjectPool<EffectPlayer>(config.Effects[effectName].Get(), count, container, root);
        _pools.Add(effectName, pool);
        return pool;
    }
}

/// <summary>Every effect of the game.</summary>
public sealed record EffectsConfig(IReadOnlyDictionary<EffectName, AddressableLoadContainerEffectPlayer> Effects);

public static class EffectsExtensions
{
    /// <summary>Plays an effect once at a place of the world.</summary>
    /// <param name="parent">What it hangs on, if that is still there.</param>
    public static EffectPlayer? PlayAt(this IEffectsService effectsService, EffectName effectName, Vector2 place, Node? parent = null)
    {
        if (effectsService.GetEffect(effectName) is not { } effect)
            return null;
        if (Exists(parent))
            effect.Node.SetParent(parent);
        effect.Node.Position = place;
        effect.Play();
        return effect;
    }
}
