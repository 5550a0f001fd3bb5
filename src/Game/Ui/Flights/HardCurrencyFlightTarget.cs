using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Flights;

/// <summary>The gem counter of one page, to which gems fly.</summary>
public sealed class HardCurrencyFlightTarget : BaseWindow
{
    [Inject] private readonly HardCurrencyService _hardCurrencyService = null!;

    public PageId PageId { get; init; } = PageId.Shop;

    public required Node TargetFlyingTransform { get; init; }

    public required Label CountText { get; init; }

    /// <summary>Seconds after which a counter that came for the gems of a quest hides again; none for one that stays.</summary>
    public float? LeavesAfter { get; init; }

    /// <summary>The battle page has a counter at home and one in the battle.</summary>
    private bool IsScreenShown => Node.GetAllInParents<BaseWindow>().Last().IsShown;

    private void ShowAmount() => CountText.Text = NumbersConverter.Convert(_hardCurrencyService.Amount);

    protected override void OnAwake()
    {
        _hardCurrencyService.OnAmountUpdated += ShowAmount;
        _hardCurrencyService.OnTargetCounterStateChanged += OnTargetCounterState;
        _hardCurrencyService.FlightHandler.HardCurrencyBarPosRequested += Answer;
        base.OnAwake();
    }

    protected override void OnStart() => ShowAmount();

    protected override void OnDestroy()
    {
        _hardCurrencyService.OnAmountUpdated -= ShowAmount;
        _hardCurrencyService.OnTargetCounterStateChanged -= OnTargetCounterState;
        _hardCurrencyService.FlightHandler.HardCurrencyBarPosRequested -= Answer;
    }

    private void Answer(Action<Node> answer, PageId pageId)
    {
        if (pageId == PageId && IsScreenShown)
            answer(TargetFlyingTransform);
    }

    private void OnTargetCounterState(bool state)
    {
        if (state)
        {
            Show();
            return;
        }
        UITools.BumpScale(TargetFlyingTransform, 0);
        if (LeavesAfter is { } seconds)
            Leave(seconds).Forget();
    }

    private async Task Leave(float seconds)
    {
        await World.Waits.RealSeconds(seconds, DestroyToken);
        Hide();
    }
}
