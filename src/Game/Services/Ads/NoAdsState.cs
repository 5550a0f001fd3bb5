using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Ads;

/// <summary>A bought time without ads. It is saved, and notices its end by itself.</summary>
/// <param name="product">As what the shop sells it.</param>
public abstract class NoAdsState(World world, IShopProgress shopProgress, IConfigService config, ShopType product) : IInitializable
{
    private const float CheckPause = 1;

    /// <summary>No version of the game is so old: what has ended before was bought by a wrong clock, and runs when that is right.</summary>
    private static readonly DateTime BeforeTheGame = new(2020, 1, 1);

    private bool _wasActive;

    public event Action? OnNoAdsExpired;

    /// <summary>Also when it is found in the save, or runs again because a clock that ran ahead was set right.</summary>
    public event Action? OnNoAdsWasBought;

    protected IShopProgress ShopProgress => shopProgress;

    protected abstract ref bool IsBought { get; }

    protected abstract ref DateTime ExpireDate { get; }

    public void Initialize() => WatchTheEnd().Forget();

    /// <summary>Starts the time anew from now on.</summary>
    /// <param name="period">In hours.</param>
    public virtual void Activate(int period) => RunUntil(world.Clock.Now.AddHours(period));

    /// <summary>What the shop sells; 0 if it sells none.</summary>
    public int GetDurationFromShopConfigInHours() => config.ShopProductsConfig.Products.Find(sold => sold.Type == product)?.Period ?? 0;

    /// <summary>The mark of the purchase outlasts the end: the clock that tells of the end may be wrong.</summary>
    public bool IsActive()
    {
        if (IsBought && ExpireDate < BeforeTheGame && world.Clock.Now >= BeforeTheGame && GetDurationFromShopConfigInHours() is > 0 and var hours)
            Activate(hours);
        var isActive = IsBought && world.Clock.Now <= ExpireDate;
        Follow(isActive);
        if (isActive == _wasActive)
            return isActive;
        _wasActive = isActive;
        (isActive ? OnNoAdsWasBought : OnNoAdsExpired)?.Invoke();
        return isActive;
    }

    /// <summary>Negative after the end.</summary>
    public TimeSpan GetLeftTime() => ExpireDate - world.Clock.Now;

    public DateTime GetExpireDate() => ExpireDate;

    protected void RunUntil(DateTime end)
    {
        (IsBought, ExpireDate, _wasActive) = (true, end, false);
        shopProgress.SaveData(true);
        IsActive();
    }

    /// <summary>At each look, before anybody hears of a change.</summary>
    protected virtual void Follow(bool isActive)
    {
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
public sealed class NoAdsBaseService(World world, IShopProgress shopProgress, IConfigService config)
    : NoAdsState(world, shopProgress, config, ShopType.NoAdsBaseOffer)
{
    protected override ref bool IsBought => ref ShopProgress.Model.NoAdsBaseData.IsBought;

    protected override ref DateTime ExpireDate => ref ShopProgress.Model.NoAdsBaseData.ExpireDate;
}
