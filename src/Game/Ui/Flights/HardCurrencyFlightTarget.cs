using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Flights;

/// <summary>The gem counter of one page, to which gems fly.</summary>
public sealed class HardCurrencyFlightTarget : BaseWindow
{
    [Inject] private readonly ICommonProgress _commonProgress = null!;
    [Inject] private readonly HardCurrencyService _hardCurrencyService = null!;

    public PageId PageId { get; init; } = PageId.Shop;

    public required Node TargetFlyingTransform { get; init; }

    public required Label CountText { get; init; }

    /// <summary>Whether the player has ever had gems. It is saved.</summary>
    public bool NeedToShow
    {
        get => _commonProgress.Model.IsHardCurrencyGotFirstTime == 1;
        set
        {
            _commonProgress.Model.IsHardCurrencyGotFirstTime = value ? 1 : 0;
            _commonProgress.SaveData(true);
        }
    }

    public void SetCurrencyNumber() => CountText.Text = NumbersConverter.Convert(_hardCurrencyService.Amount);

    protected override void OnAwake()
    {
        _hardCurrencyService.OnAmountUpdated += OnAmountUpdated;
        _hardCurrencyService.OnTargetCounterStateChanged += OnTargetCounterState;
        _hardCurrencyService.FlightHandler.HardCurrencyBarPosRequested += Answer;
        base.OnAwake();
    }

    protected override void OnStart() => SetCurrencyNumber();

    protected override void OnDestroy()
    {
        _hardCurrencyService.OnAmountUpdated -= OnAmountUpdated;
        _hardCurrencyService.OnTargetCounterStateChanged -= OnTargetCounterState;
        _hardCurrencyService.FlightHandler.HardCurrencyBarPosRequested -= Answer;
    }

    private void Answer(Action<Node> answer, PageId pageId)
    {
        if (pageId == PageId)
            answer(TargetFlyingTransform);
    }

    private void OnAmountUpdated()
    {
        SetCurrencyNumber();
        if (!NeedToShow || _hardCurrencyService.Amount > 0)
            NeedToShow = true;
    }

    private void OnTargetCounterState(bool state)
    {
        if (state)
            Show();
        else
            UITools.BumpScale(TargetFlyingTransform, 0);
    }
}
