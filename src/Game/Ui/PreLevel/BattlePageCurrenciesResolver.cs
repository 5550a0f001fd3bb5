using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Counters;

namespace Zorvel.Ui.PreLevel;

/// <summary>Lets gems and tickets share one place: a player with tickets sees those, and his gems for a while when they change.</summary>
public sealed class BattlePageCurrenciesResolver : Component
{
    private const float SecondsToShowHard = 5;

    [Inject] private readonly AdsTicketsService _adsTicketsService = null!;
    [Inject] private readonly HardCurrencyService _hardCurrencyService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;

    private CancellationTokenSource? _cts;

    public required HardCurrencyCounter HardCurrencyCounter { get; init; }

    public required AdsTicketsCounterUI TicketsCounterUI { get; init; }

    protected override void OnStart()
    {
        _hardCurrencyService.OnAmountUpdated += OnHardCurrencyAmountUpdated;
        _adsTicketsCurrencyService.OnAmountUpdated += Resolve;
        Resolve();
    }

    protected override void OnDestroy()
    {
        _hardCurrencyService.OnAmountUpdated -= OnHardCurrencyAmountUpdated;
        _adsTicketsCurrencyService.OnAmountUpdated -= Resolve;
        _cts?.Cancel();
    }

    private void Resolve() => Show(tickets: _adsTicketsService.HasEnoughTickets);

    private void Show(bool tickets)
    {
        HardCurrencyCounter.Node.SetActive(!tickets);
        TicketsCounterUI.Node.SetActive(tickets);
    }

    private void OnHardCurrencyAmountUpdated()
    {
        _cts?.Cancel();
        _cts = new CancellationTokenSource();
        ShowHardCurrency(_cts.Token).Forget();
    }

    private async Task ShowHardCurrency(CancellationToken token)
    {
        Show(tickets: false);
        await World.Waits.RealSeconds(SecondsToShowHard, token);
        Resolve();
    }
}
