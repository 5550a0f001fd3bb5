using Zorvel.Config;

namespace Zorvel.Pack.Rules;

/// <summary>Numbers on which several rules rest.</summary>
internal static class ConfigsExtensions
{
    /// <summary>The stages of the longest level.</summary>
    public static int StageCount(this Configs configs) =>
        configs.Get<ConfigAssets>().Levels.Select(level => level.LevelConfig.EnemyTowers.Count).DefaultIfEmpty(1).Max();
}
