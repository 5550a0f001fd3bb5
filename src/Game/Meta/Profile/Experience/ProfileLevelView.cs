using Zorvel.Config;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Meta.Profile;

/// <summary>Follows the profile's level and experience. Without the feature it is not there.</summary>
public abstract class ProfileLevelView : Component
{
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly ProfileService _profileService = null!;
    [Inject] private readonly ICommonProgress _commonProgress = null!;

    protected abstract void Show(int level, int exp, int goal);

    /// <summary>The save tells of every change, also of a level that is set without experience.</summary>
    protected override void OnCreate()
    {
        _commonProgress.OnDataUpdated += UpdateProfileInfo;
        UpdateProfileInfo(null);
        Node.SetActive(_configService.ExpEnabled);
    }

    protected override void OnDestroy() => _commonProgress.OnDataUpdated -= UpdateProfileInfo;

    private void UpdateProfileInfo(object? _) =>
        Show(_commonProgress.GetProfileLevel(), _commonProgress.GetExpCount(), _profileService.GetExpForLevelUp());
}

/// <summary>The level and its bar in the settings.</summary>
public sealed class ExpProfileView : ProfileLevelView
{
    [Inject] private readonly ILocalization _localization = null!;

    public required Label LvlTitle { get; init; }

    public required ExpBar Progress { get; init; }

    public required BaseButton ExpButton { get; init; }

    protected override void Show(int level, int exp, int goal)
    {
        LvlTitle.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{level}";
        Progress.SetExp(exp, goal);
    }
}

/// <summary>The level and its bar beside the button of the settings; experience flies to it.</summary>
public sealed class SettingsButtonProfileView : ProfileLevelView
{
    [Inject] private readonly ILocalization _localization = null!;

    public required Label Level { get; init; }

    public required ProgressBar ProgressBar { get; init; }

    protected override void Show(int level, int exp, int goal)
    {
        Level.Text = $"{_localization.Localize(Localization.Menu.LEVEL_SHORT)}{level}";
        ProgressBar.Value = ExpBar.Share(exp, goal);
    }
}

/// <summary>Experience as a bar with its numbers.</summary>
public sealed record ExpBar(ProgressBar Bar, Label Counter)
{
    public static float Share(long exp, int goal) => goal > 0 ? Math.Min((float)exp / goal, 1) : 0;

    public void SetExp(int exp, int goal)
    {
        Counter.World.Tweens.Kill(Bar);
        Counter.World.Tweens.Kill(Counter);
        Bar.Value = Share(exp, goal);
        Counter.Text = Write(exp, goal);
    }

    /// <summary>Also while the game stands still.</summary>
    public void Fill(int from, int to, int goal, float delay, float seconds)
    {
        SetExp(from, goal);
        Bar.TweenTo(Share(to, goal), seconds).After(delay).InRealTime();
        Counter.TweenNumber(from, to, seconds, exp => Write(exp, goal)).After(delay).InRealTime();
    }

    private static string Write(long exp, int goal) => $"{exp}/{goal}";
}
