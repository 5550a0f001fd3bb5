using Zorvel.Framework.Extensions;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Counters;

/// <summary>The dust that raises equipment slots.</summary>
public sealed class DustCurrencyCounterUI : UiComponent
{
    [Inject] private readonly DustCurrencyService _dust = null!;

    public required Label Text { get; init; }

    protected override void OnStart()
    {
        _dust.OnAmountUpdated += Refresh;
        Refresh();
    }

    protected override void OnDestroy() => _dust.OnAmountUpdated -= Refresh;

    private void Refresh() => Text.Text = NumbersConverter.Convert(_dust.Amount);
}
