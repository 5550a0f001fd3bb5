using Zorvel.Shop;

namespace Zorvel.Services.Rewards;

/// <summary>Designs of one equipment kind.</summary>
public sealed class ItemDesignReward : RewardBase
{
    public PlayerStuffType StuffType;
    public int Count;
}
