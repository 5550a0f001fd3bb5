using Zorvel.Services;

namespace Zorvel.Meta.Profile;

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
