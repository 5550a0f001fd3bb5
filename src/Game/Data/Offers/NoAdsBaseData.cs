namespace Zorvel.Data;

/// <summary>The bought basic time without ads.</summary>
public sealed class NoAdsBaseData
{
    public bool IsBought;
    public DateTime ExpireDate;
}
