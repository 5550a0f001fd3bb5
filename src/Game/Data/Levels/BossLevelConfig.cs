using Zorvel.Framework.Loading;

namespace Zorvel.Data;

/// <summary>Everything that one boss level is built from; its enemies are those whom the boss brings along.</summary>
public sealed class BossLevelConfig : LevelConfig
{
    public required BossConfig BossConfig { get; init; }

    /// <summary>What the fight needs, in whichever level it takes place.</summary>
    public IEnumerable<AddressableLoadContainer> FightAssets => [BossConfig.BossPrefabContainer, BossConfig.BossIconContainer];

    protected override IEnumerable<AddressableLoadContainer> AllAssets() => [.. base.AllAssets(), .. FightAssets];
}
