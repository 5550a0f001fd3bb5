using Zorvel.Services;
using Zorvel.Ui.Flights;

namespace Zorvel.Meta.Profile;

/// <summary>The level and its bar beside the button of the settings; experience flies to it.</summary>
public sealed class SettingsButtonProfileView : ProfileLevelView
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;

    public required Label Level { get; init; }

    public required ProgressBar ProgressBar { get; init; }

    public required Node TargetFlyingTransform { get; init; }

    protected override void OnCreate()
    {
        _flightHandler.XpCurrencyBarPosRequested += GetBarPosition;
        base.OnCreate();
    }

    protected override void OnDestroy()
    {
        _flightHandler.XpCurrencyBarPosRequested -= GetBarPosition;
        base.OnDestroy();
    }

    protected override void Show(int level, int exp, int goal)
    {
        Level.Text = $"{_localization.Localize(Localization.Menu.LEVEL_SHORT)}{level}";
        ProgressBar.Value = ExpBar.Share(exp, goal);
    }

    private void GetBarPosition(Action<Node> answer) => answer(TargetFlyingTransform);
}
