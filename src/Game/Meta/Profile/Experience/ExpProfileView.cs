/*
 * Writes the level and experience handed to Show into a title and a bar, without animation.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Meta.Profile;

/// <summary>The level and its bar in the settings.</summary>
public sealed class ExpProfileView : ProfileLevelView
{
    [Inject] private readonly ILocalization _localization = null!;

    public required Label LvlTitle { get; init; }

    public required ExpBar Progress { get; init; }

    public required BaseButton ExpButton { get; init; }

    protected override void Show(int level, int exp, int goal)
    {
        // The number follows directly, so any space between them must come from the localized
        // text.
        LvlTitle.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{level}";
        Progress.SetExp(exp, goal);
    }
}
