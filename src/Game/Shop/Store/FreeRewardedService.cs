using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Shop.Store;

/// <summary>Counts how often the player has taken today what the shop gives for a video or for nothing.</summary>
public sealed class FreeRewardedService(World world, IShopProgress shopProgress)
{
    /// <summary>Raised by <see cref="GetLeftTime"/> alone.</summary>
    public event Action? OnNextDayStarted;

    private List<FreeData> Records => shopProgress.Model.FreeRewardedData.Data;

    public int GetAvailableAdsCount(ShopData data) => data.RewardCount - RecordOf(data).ViewedRewards;

    public bool HasFreeReward(ShopData data) => Today(data).ViewedRewards < data.RewardCount;

    /// <summary>Whether the next take needs no video.</summary>
    public bool IsFreeFirstViewed(ShopData data) => !Today(data).IsFreeViewed && data.Tag == ShopTag.FirstFree;

    /// <summary>A take for a video.</summary>
    public void MarkFreeRewardTaken(ShopData data)
    {
        var record = Today(data);
        record.ViewedRewards++;
        record.LastWatchedDate = world.Clock.Now;
        Write(record);
    }

    /// <summary>The take that needs none.</summary>
    public void MarkFreeViewed(ShopData data)
    {
        var record = Today(data);
        record.IsFreeViewed = true;
        Write(record);
    }

    /// <summary>Until the takes return; negative if they return just now.</summary>
    public TimeSpan GetLeftTime(ShopData data)
    {
        var record = RecordOf(data);
        var left = record.LastWatchedDate.Date - world.Clock.Now + TimeSpan.FromDays(1);
        if (CheckForNextDay(record))
            OnNextDayStarted?.Invoke();
        return left;
    }

    private FreeData Today(ShopData data)
    {
        var record = RecordOf(data);
        CheckForNextDay(record);
        return record;
    }

    /// <summary>A clock that was set back brings no new day.</summary>
    private bool CheckForNextDay(FreeData record)
    {
        if (record.LastWatchedDate.Date >= world.Clock.Today)
            return false;
        (record.IsFreeViewed, record.ViewedRewards, record.LastWatchedDate) = (false, 0, world.Clock.Now);
        Write(record);
        return true;
    }

    private FreeData RecordOf(ShopData data)
    {
        foreach (var record in Records)
        {
            if (record.ProductId == data.ProductId)
                return record;
        }
        return Write(new() { ProductId = data.ProductId, LastWatchedDate = world.Clock.Now });
    }

    private FreeData Write(FreeData record)
    {
        Records.Remove(record);
        Records.Add(record);
        shopProgress.SaveData(true);
        return record;
    }
}
