using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The coins of the running attempt. They count when they land here.</summary>
public sealed class InLevelCoinsCounter : BaseWindow
{
    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;

    public required Label Text { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated += UpdateCoins;
        UpdateCoins(_inLevelCoinsService.CoinsInCurrentAttempt);
    }

    protected override void OnDestroy() => _inLevelCoinsService.OnCoinsInCurrentAttemptUpdated -= UpdateCoins;

    private void UpdateCoins(int coins) => Text.Text = coins.ToString(CultureInfo.InvariantCulture);
}
