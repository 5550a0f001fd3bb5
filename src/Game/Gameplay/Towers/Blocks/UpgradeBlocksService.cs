using Zorvel.Config;
using Zorvel.Services.Balance;

namespace Zorvel.Gameplay.Towers;

/// <summary>Price and health of a block level as the running game has them.</summary>
public sealed class UpgradeBlocksService(IConfigService config, IAdaptiveBalanceService adaptiveBalance)
{
    public int GetPrice(int level) => config.UpgradeBlocksConfig.GetPrice(level);

    public float GetTotalHp(int level) => adaptiveBalance.GetBlockHp(level);
}
