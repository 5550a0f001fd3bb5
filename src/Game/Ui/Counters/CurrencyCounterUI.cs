using System.Globalization;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>Follows the balance of a currency, as a short number.</summary>
public abstract class CurrencyCounterUI<TCurrency> : UiComponent where TCurrency : BaseCurrencyService
{
    [Inject] private readonly TCurrency _currency = null!;

    public required Label Text { get; init; }

    protected override void OnStart()
    {
        _currency.OnAmountUpdated += Refresh;
        Refresh();
    }

    protected override void OnDestroy() => _currency.OnAmountUpdated -= Refresh;

    protected virtual void Show(long amount) => Text.Text = NumbersConverter.Convert(amount);

    private void Refresh() => Show(_currency.Amount);
}

/// <summary>The coins that buy the tower. They count when they land here.</summary>
public sealed class GeneralCoinsCounterUI : CurrencyCounterUI<GeneralCoinsService>
{
    protected override void Show(long amount)
    {
        base.Show(amount);
        World.Events.Add("Wallet", "shows", Text.Text);
    }
}

/// <summary>The keys that open the way to a boss.</summary>
public sealed class BossKeysCounterUI : CurrencyCounterUI<BossKeysCurrencyService>
{
    protected override void Show(long amount) => Text.Text = amount.ToString(CultureInfo.InvariantCulture);
}

/// <summary>The dust that raises equipment slots.</summary>
public sealed class DustCurrencyCounterUI : CurrencyCounterUI<DustCurrencyService>;

/// <summary>The gears that raise weapons and the backpack.</summary>
public sealed class GearsCurrencyCounterUI : CurrencyCounterUI<GearsCurrencyService>;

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
