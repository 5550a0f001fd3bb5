using System.Numerics;
using Zorvel.Config;
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Enemies;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;
using Zorvel.Services.Icons;

namespace Zorvel.Content.Showcases;

/// <summary>
/// The scope of a scene that shows a piece of battle without the game around it: sounds, effects, a camera and the
/// battle's physics.
/// </summary>
public class BattleStage(CameraView camera) : SceneInstaller, ICameraService
{
    private static readonly string[] Ground = ["worlds/city/near", "worlds/city/road", "worlds/city/front"];

    public static IReadOnlyList<string> Drawings => ["worlds/city/sky", .. Ground];

    public CameraView MainCamera => camera;

    /// <summary>A street under a blue sky, as wide as the tower rolls in a minute.</summary>
    public static IEnumerable<Node> Street(World world, Node follower)
    {
        follower.Add(Figure.Build(world.Drawings["worlds/city/sky"], new Vector2(540, 1050), order: -30000));
        foreach (var (order, name) in Ground.Index())
        {
            var drawing = world.Drawings[name];
            for (var copy = 0; copy < 4; copy++)
                yield return Figure.Build(drawing, new Vector2((1 - copy) * drawing.Size.X, 1050), name == Ground[^1] ? 1000 : -20000 + order);
        }
    }

    /// <summary>The front road as shots meet it, unseen.</summary>
    public static Node Road(float top) =>
        new Node("Road") { new BoxCollider { Size = new Vector2(100, 1) } }.At(0, top - 0.5f).OnLayer(PlayerLayers.Road1).Tagged(PlayerTags.BottomRoad);

    public override void InstallBindings(Container container)
    {
        World.Physics.Collisions = PlayerLayers.Collisions;
        var assets = ConfigAssets.Of(World);
        container.Bind<SoundConfigProvider>().With(assets.Sounds);
        container.BindInstance(assets.Weapons);
        container.Bind<GeneralSettingsService>();
        container.Bind<AudioService>();
        container.Bind<UpdateRunnerService>();
        container.BindInstance(GameIcons.Config);
        container.Bind<IconService>();
        container.Install<WeaponsInstaller>();
        container.Bind<StageBoosters>();
        container.Bind<ZorvelRuntimeService>();
        container.Bind<IEffectsService, StageEffects>();
        container.BindInstance<ICameraService>(this);
        container.Bind<ShakeCameraService>();
        container.Resolve<UpdateRunnerService>().Initialize();
        container.Resolve<AudioService>().Initialize();
    }

    public void Initialize()
    {
    }

    public Vector2 WorldToViewportPoint(Vector2 worldPos) => camera.WorldToViewport(worldPos) * camera.PixelSize;

    public Vector2 WorldToScreenPoint(Vector2 worldPos) => camera.WorldToScreen(worldPos);

    public Vector2 ScreenToWorldPoint(Vector2 viewPos) => camera.ScreenToWorld(viewPos);
}

/// <summary>Adds what a whole level needs.</summary>
public class LevelStage(CameraView camera) : BattleStage(camera)
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.Bind<CameraFollowService>();
        container.Bind<EnemiesDamageNumbersService>();
        container.Bind<CoinFlightHandler>();
    }
}

/// <summary>Adds what makes enemies.</summary>
public class CrowdStage(CameraView camera) : LevelStage(camera)
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.BindInstance(EnemyBodies.ConfigOf(World));
        container.Bind<ShownStats>();
        container.Bind<EnemyFactory>();
        container.Bind<BulletsPoolService>();
    }
}

/// <summary>Enemies as strong as their kind at level 1, whose attacks don't hurt.</summary>
public sealed class ShownStats : IEnemyStats
{
    public float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseHealth;

    public float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseLinkedHealth;

    public float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config) => 0;

    public float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config) =>
        config.EnemyParameters.SpeedLimit(stageIndex, levelShowNumber);
}

/// <summary>Makes weapons that fire without a battle around them.</summary>
internal static class StageWeapons
{
    public static BlockWeapon Make(
        Container container, Template template, Node? parent = null, float attackPower = 10, float critChance = 0,
        float attackTime = 1.4f, float reloadTime = 0.8f)
    {
        var weapon = container.Spawn<BlockWeapon>(template, parent);
        weapon.Init(new WeaponData { weaponType = weapon.WeaponType });
        weapon.Construct(attackPower, critChance, 1.5f, attackTime, reloadTime);
        weapon.InitAttack();
        weapon.BoosterComponent.Initialize(weapon, null);
        return weapon;
    }
}

/// <summary>The effects of a showcase, made when they are asked for.</summary>
public sealed class StageEffects(World world) : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    public EffectPlayer? GetEffect(EffectName effectName) =>
        AllEffects.ByName.TryGetValue(effectName, out var build) ? world.Scenes.Put(build(world)).Get<EffectPlayer>() : null;

    public EffectPlayer? GetUIEffect(EffectName effectName) => GetEffect(effectName);

    public void ReleaseLooseEffects()
    {
        // A stage has no level that could end.
    }
}

/// <summary>Boosters of one strength and without a price, for whoever starts them on a weapon.</summary>
internal sealed class StageBoosters : IBoosterDamage
{
    public float GetDamage(BoosterType boosterType, WeaponData weaponData) => 50;

    public float GetWeaponDamage(BoosterType boosterType, WeaponData weaponData) => 10;
}
