namespace Zorvel.Meta.Events;

/// <summary>Knows whether the player can go to a boss. Keys come with each new day of the device's calendar, and for a few videos a day.</summary>
public interface IBossModeService
{
    /// <summary>Five times a second while a countdown runs: whether it is over, and the time that is left.</summary>
    event Action<bool, TimeSpan>? OnTimerUpdated;

    /// <summary>Opens the events page for good.</summary>
    void ForceUnlockPage();

    bool HasAnyKeys();

    int GetKeysCount();

    /// <summary>Whether the keys of the day are due.</summary>
    bool CanClaimReward();

    bool HasAnyAdsAttempts();

    /// <summary>Today's videos.</summary>
    (int Watched, int Allowed) GetAdsCount();

    BossButtonType GetButtonType();

    /// <summary>Gives the keys of a watched video.</summary>
    void ClaimKeysForAd();

    /// <summary>Ticks at once, and from then on until the end has come or it is cancelled.</summary>
    void RunUpdateTimer(CancellationTokenSource timer, DateTime endDate);
}
