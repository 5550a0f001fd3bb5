using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The player's profile, the adaptive difficulty and what was shown once. Whole-number flags are 1 for yes.</summary>
public sealed class CommonModel : IModelProgress
{
    public bool IsMigration;
    public string? SoftAppVersion;
    public int IsRateUsShown;
    public int IsFirstStartForced;
    public int IsStoryWasShown;
    public int IsHardCurrencyGotFirstTime;
    public bool IsEventsPageUnlocked;
    public bool IsStorePageUnlocked;
    public ProfileData ProfileData = new();
    public AdaptiveBalanceData AdaptiveBalanceData = new();
}
