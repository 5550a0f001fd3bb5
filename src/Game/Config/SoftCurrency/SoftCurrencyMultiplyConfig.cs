namespace Zorvel.Config;

/// <summary>By how much the coins of an attempt can be multiplied, by stage index.</summary>
public sealed class SoftCurrencyMultiplyConfig
{
    public Dictionary<int, float> StageRewards = [];
}
