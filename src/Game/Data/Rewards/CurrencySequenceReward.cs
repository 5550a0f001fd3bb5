namespace Zorvel.Data;

/// <summary>A currency whose amount moves on through a list with every grant.</summary>
public sealed class CurrencySequenceReward : RewardBase
{
    public string Id = "";
    public CurrencyType CurrencyType;
    public List<int> Count = [];

    /// <summary>Under which the device remembers how often it was granted.</summary>
    public string Key => $"CurrencySequenceRewardIndexation_{Id}";

    /// <summary>The next amount; an empty list gives nothing.</summary>
    public int GetCount(Storage storage)
    {
        var index = storage.GetInt(Key);
        storage.Set(Key, index + 1);
        return Count.Count == 0 ? 0 : Count[index % Count.Count];
    }
}
