using Zorvel.Framework.Ui;
using Zorvel.Offers;
using Zorvel.Services;

namespace Zorvel.Ui.Panels;

/// <summary>Holds a battle until the player goes on with it or gives it up.</summary>
public sealed class PausePanel : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IEndAttemptService _endAttemptService = null!;

    public required BaseButton LeaveButton { get; init; }

    public required Label PauseTitle { get; init; }

    public required Label ContinueTitle { get; init; }

    public required Label LeaveTitle { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        PauseTitle.Text = _localization.Localize(Localization.Settings.PAUSE);
        ContinueTitle.Text = _localization.Localize(Localization.Settings.CONTINUE);
        LeaveTitle.Text = _localization.Localize(Localization.Settings.LEAVE);
        LeaveButton.OnClicked += Leave;
        CloseButtons.ForEach(static button => button.OnClicked += TimeScaleService.PlayGame);
    }

    private void Leave()
    {
        TimeScaleService.PlayGame();
        _endAttemptService.EndAttempt();
        Hide();
    }
}
