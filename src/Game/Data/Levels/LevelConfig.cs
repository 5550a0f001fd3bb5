using Zorvel.Framework;
using Zorvel.Framework.Panels;

namespace Zorvel.Data;

/// <summary>Everything that one level is built from. Templates and drawings are places for assets, which are loaded before the level.</summary>
public class LevelConfig
{
    public required string Name { get; init; }

    /// <summary>Tells levels apart.</summary>
    public int Id => IndexGenerator.GenerateIndex(Name);

    public RoadmapLevelConfig RoadmapConfig { get; init; } = new();

    public WorldConfig World { get; init; } = WorldConfig.None;

    /// <summary>The template of the scenery.</summary>
    public required AddressableLoadContainerSceneObject LevelView { get; init; }

    public LevelVisualElementsConfig VisualElements { get; init; } = new();
    public LevelTimeline LevelTimeline { get; init; } = new();
    /// <summary>The kinds of enemy that its timeline and its spawners name by number.</summary>
    public IReadOnlyList<EnemyConfig> SimpleEnemiesList { get; init; } = [];

    public TowerConfig TowerConfig { get; init; } = new();

    /// <summary>The templates of the enemy towers, one for each stage.</summary>
    public IReadOnlyList<AddressableLoadContainerSceneObject> EnemyTowers { get; init; } = [];

    public MusicSoundType AmbientMusic { get; init; }

    /// <summary>Heard from time to time during the battle.</summary>
    public SoundType AdditionalLevelCreaturesSound { get; init; }

    public MusicSoundType ThemeMusic { get; init; }

    /// <summary>All that must be loaded before the level can be built, each once; music is not among it.</summary>
    public IReadOnlyList<AddressableLoadContainer> CollectAssetReferences() => [.. AllAssets().Distinct()];

    /// <summary>Bytes that are still to be fetched.</summary>
    public async Task<long> GetDownloadSize() =>
        (await Task.WhenAll(CollectAssetReferences().Select(static asset => asset.GetDownloadSize()))).Sum();

    protected virtual IEnumerable<AddressableLoadContainer> AllAssets() =>
        [LevelView, .. VisualElements.All, .. TowerConfig.Skin.Sprites, .. EnemyTowers, .. SimpleEnemiesList.SelectMany(static enemy => enemy.AllLooks)];
}

/// <summary>A classic level. A boss who ends it is loaded with it.</summary>
public sealed class ZorvelLevelConfig : LevelConfig
{
    protected override IEnumerable<AddressableLoadContainer> AllAssets() =>
        [.. base.AllAssets(), .. LevelTimeline.BossStage?.BossLevelConfig.FightAssets ?? []];
}

/// <summary>Everything that one boss level is built from; its enemies are those whom the boss brings along.</summary>
public sealed class BossLevelConfig : LevelConfig
{
    public required BossConfig BossConfig { get; init; }

    /// <summary>What the fight needs, in whichever level it takes place.</summary>
    public IEnumerable<AddressableLoadContainer> FightAssets => [BossConfig.BossPrefabContainer, BossConfig.BossIconContainer];

    protected override IEnumerable<AddressableLoadContainer> AllAssets() => [.. base.AllAssets(), .. FightAssets];
}

/// <summary>How one level stands on the road map.</summary>
public sealed record RoadmapLevelConfig
{
    public int DifficultyId { get; init; }

    /// <summary>Names the level in analytics.</summary>
    public string Name { get; init; } = "";

    /// <summary>The key of the name that players read.</summary>
    public string LocalizedName { get; init; } = "";

    public string RoadmapSprite { get; init; } = "";
}

/// <summary>The shadows that things throw on the road of a level.</summary>
public sealed class LevelVisualElementsConfig
{
    private const string Shadow = "effects/shadow";

    public AddressableLoadContainerSprite EnemyShadowSpriteContainer { get; init; } = new(new(Shadow));
    public AddressableLoadContainerSprite TowerShadowSpriteContainer { get; init; } = new(new(Shadow));
    public AddressableLoadContainerSprite EnemyTowerShadowSpriteContainer { get; init; } = new(new(Shadow));

    public IEnumerable<AddressableLoadContainer> All =>
        [EnemyShadowSpriteContainer, TowerShadowSpriteContainer, EnemyTowerShadowSpriteContainer];
}
