using Zorvel.Framework.Loading;

namespace Zorvel.Data;

/// <summary>A classic level, with the kinds of enemy that its timeline names by number.</summary>
public sealed class ZorvelLevelConfig : LevelConfig
{
    public IReadOnlyList<EnemyConfig> SimpleEnemiesList { get; init; } = [];

    protected override IEnumerable<AddressableLoadContainer> AllAssets() =>
        [.. base.AllAssets(), .. SimpleEnemiesList.SelectMany(static enemy => enemy.AllLooks)];
}
