namespace Zorvel.Data;

/// <summary>Designs of one equipment kind.</summary>
public sealed class ItemDesignReward : RewardBase
{
    public PlayerStuffType StuffType;
    public int Count;
}
