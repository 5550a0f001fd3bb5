namespace Zorvel.Services.Rewards;

/// <summary>A currency whose amount moves on through a list with every grant.</summary>
public sealed class CurrencySequenceReward : RewardBase
{
    public string Id = "";
    public CurrencyType CurrencyType;
    public List<int> Count = [];
}
