/*
 * Compares two items side by side and hands the chosen one back through an event. Show fills both
 * views and remembers the choice; a click on ApplyButton hides the window and raises
 * OnStuffApplyClicked, whose listener has to do the wearing.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Rewards;

namespace Zorvel.Shop.Inventory;

/// <summary>Sets an item against the worn one of its kind.</summary>
public sealed class BigStuffPopUp : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;

    private PlayerStuffData? _chosen;

    public event Action<PlayerStuffData>? OnStuffApplyClicked;

    /// <summary>The window without the shade around it.</summary>
    public required Node Frame { get; init; }

    public required Label Title { get; init; }

    public required PlayerStuffDescriptionView AppliedStuffView { get; init; }

    public required PlayerStuffDescriptionView ChosenStuffView { get; init; }

    public required BaseButton ApplyButton { get; init; }

    public void Show(PlayerStuffData applied, PlayerStuffData chosen)
    {
        _chosen = chosen;
        Title.Text = _localization.NameOf(chosen.stuffType);
        AppliedStuffView.SetData(applied);
        ChosenStuffView.SetData(chosen);
        // Chosen minus applied: an effect of 120 against 100 gives 20 and counts as better, 90
        // gives -10 and counts as worse.
        ChosenStuffView.SetBetterStyle(chosen.Effect() - applied.Effect());
        Show();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        ApplyButton.OnClicked += Apply;
    }

    private void Apply()
    {
        Hide();
        if (_chosen != null)
            OnStuffApplyClicked?.Invoke(_chosen);
    }
}
