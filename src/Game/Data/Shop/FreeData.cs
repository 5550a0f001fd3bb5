namespace Zorvel.Data;

/// <summary>The free and ad-paid views of one shop product.</summary>
public sealed class FreeData
{
    public bool IsFreeViewed;
    public int ViewedRewards;
    public DateTime LastWatchedDate;
    public string? ProductId;
}
