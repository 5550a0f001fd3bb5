using Zorvel.Progress;

namespace Zorvel.Offers.NoAds;

/// <summary>What both times without ads share: they are saved, and notice their end by themselves.</summary>
public abstract class NoAdsState(World world, IShopProgress shopProgress) : INoAdsState, IInitializable
{
    private const float CheckPause = 1;

    public event Action? OnNoAdsExpired;

    public event Action? OnNoAdsWasBought;

    protected IShopProgress ShopProgress => shopProgress;

    protected abstract ref bool IsBought { get; }

    protected abstract ref DateTime ExpireDate { get; }

    public void Initialize() => WatchTheEnd().Forget();

    public virtual void Activate(int period)
    {
        Set(isBought: true, world.Clock.Now.AddHours(period));
        OnNoAdsWasBought?.Invoke();
    }

    public bool IsActive()
    {
        if (IsBought && world.Clock.Now > ExpireDate)
        {
            Set(isBought: false, ExpireDate);
            OnNoAdsExpired?.Invoke();
        }
        return IsBought;
    }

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
