using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The gems. They come to see how those of a quest fly in.</summary>
public sealed class HardCurrencyCounter : BaseUIItem
{
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly ICommonProgress _commonProgress = null!;

    private int _arrivals;

    public required Node Icon { get; init; }

    public required Label CountText { get; init; }

    /// <summary>Seconds after which a counter that came for the gems of a quest hides again; none for one that stays.</summary>
    public float? LeavesAfter { get; init; }

    protected override void OnAwake()
    {
        _gems.OnAmountUpdated += OnAmountUpdated;
        _gems.OnTargetCounterStateChanged += OnTargetCounterState;
        base.OnAwake();
    }

    protected override void OnStart() => ShowAmount();

    protected override void OnDestroy()
    {
        _gems.OnAmountUpdated -= OnAmountUpdated;
        _gems.OnTargetCounterStateChanged -= OnTargetCounterState;
    }

    /// <summary>The save remembers that gems have come or gone at least once.</summary>
    private void OnAmountUpdated()
    {
        ShowAmount();
        if (_commonProgress.Model.IsHardCurrencyGotFirstTime != 0)
            return;
        _commonProgress.Model.IsHardCurrencyGotFirstTime = 1;
        _commonProgress.SaveData(true);
    }

    private void ShowAmount() => CountText.Text = NumbersConverter.Convert(_gems.Amount);

    private void OnTargetCounterState(bool isArriving)
    {
        if (isArriving)
        {
            _arrivals++;
            Show();
            return;
        }
        UITools.BumpScale(Icon, 0);
        if (LeavesAfter is { } seconds)
            Leave(seconds, _arrivals).Forget();
    }

    private async Task Leave(float seconds, int arrivals)
    {
        await World.Waits.RealSeconds(seconds, DestroyToken);
        if (arrivals == _arrivals)
            Hide();
    }
}
