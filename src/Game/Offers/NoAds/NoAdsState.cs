/*
 * Holds the shared logic of a bought period, while subclasses say by ref where the flag and the
 * end date lie in the save. Activate and an expiry found by IsActive both write through Set, which
 * saves, and then raise their event. WatchTheEnd calls IsActive at intervals until the world is
 * over, so the end is noticed even if nobody asks.
 */
using Zorvel.Progress;

namespace Zorvel.Offers.NoAds;

/// <summary>A bought time without ads. It is saved, and notices its end by itself.</summary>
public abstract class NoAdsState(World world, IShopProgress shopProgress) : IInitializable
{
    private const float CheckPause = 1;

    public event Action? OnNoAdsExpired;

    public event Action? OnNoAdsWasBought;

    protected IShopProgress ShopProgress => shopProgress;

    protected abstract ref bool IsBought { get; }

    protected abstract ref DateTime ExpireDate { get; }

    public void Initialize() => WatchTheEnd().Forget();

    /// <summary>Starts the time anew from now on.</summary>
    /// <param name="period">In hours.</param>
    public virtual void Activate(int period)
    {
        // What is left of an earlier period is not added: 24 hours bought with 5 to go end in 24,
        // not 29.
        Set(isBought: true, world.Clock.Now.AddHours(period));
        OnNoAdsWasBought?.Invoke();
    }

    public bool IsActive()
    {
        if (IsBought && world.Clock.Now > ExpireDate)
        {
            // Clearing the flag before the event makes the expiry fire once per purchase, even if
            // a handler calls IsActive again.
            Set(isBought: false, ExpireDate);
            OnNoAdsExpired?.Invoke();
        }
        return IsBought;
    }

    /// <summary>Negative after the end.</summary>
    public TimeSpan GetLeftTime() => ExpireDate - world.Clock.Now;

    public DateTime GetExpireDate() => ExpireDate;

    protected virtual void Set(bool isBought, DateTime expireDate)
    {
        (IsBought, ExpireDate) = (isBought, expireDate);
        shopProgress.SaveData(true);
    }

    private async Task WatchTheEnd()
    {
        while (!world.IsOver)
        {
            IsActive();
            await world.Waits.RealSeconds(CheckPause);
        }
    }
}

/// <summary>The bought time without ads between levels.</summary>
public sealed class NoAdsBaseService(World world, IShopProgress shopProgress) : NoAdsState(world, shopProgress)
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsBaseData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsBaseData.ExpireDate;
}
