namespace Zorvel.Data;

/// <summary>The bought premium time without ads.</summary>
public sealed class NoAdsPremiumData
{
    public bool IsBought;
    public DateTime ExpireDate;
}

/// <summary>The bought basic time without ads.</summary>
public sealed class NoAdsBaseData
{
    public bool IsBought;
    public DateTime ExpireDate;
}
