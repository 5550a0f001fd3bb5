namespace Zorvel.Offers.NoAds;

/// <summary>A bought time without ads.</summary>
public interface INoAdsState
{
    event Action? OnNoAdsExpired;

    event Action? OnNoAdsWasBought;

    /// <summary>Starts the time anew from now on.</summary>
    /// <param name="period">In hours.</param>
    void Activate(int period);

    bool IsActive();

    /// <summary>Negative after the end.</summary>
    TimeSpan GetLeftTime();

    DateTime GetExpireDate();
}
