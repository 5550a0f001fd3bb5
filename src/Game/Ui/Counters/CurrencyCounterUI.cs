using Zorvel.Framework.Extensions;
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
