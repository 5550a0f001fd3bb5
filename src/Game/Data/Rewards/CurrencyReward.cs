namespace Zorvel.Data;

/// <summary>A fixed amount of one currency.</summary>
public sealed class CurrencyReward : RewardBase
{
    public CurrencyType CurrencyType;
    public int Count;
}
