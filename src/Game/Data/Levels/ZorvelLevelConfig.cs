using Zorvel.Framework.Loading;

namespace Zorvel.Data;

/// <summary>A classic level. A boss who ends it is loaded with it.</summary>
public sealed class ZorvelLevelConfig : LevelConfig
{
    protected override IEnumerable<AddressableLoadContainer> AllAssets() =>
        [.. base.AllAssets(), .. LevelTimeline.BossStage?.BossLevelConfig.FightAssets ?? []];
}
