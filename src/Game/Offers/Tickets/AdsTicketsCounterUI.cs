using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui;
using Zorvel.Ui.Flights;

namespace Zorvel.Offers.Tickets;

/// <summary>The tickets of a player who has some, on one page.</summary>
public sealed class AdsTicketsCounterUI : BaseUIItem
{
    [Inject] private readonly CoinFlightHandler _flightHandler = null!;
    [Inject] private readonly AdsTicketsService _adsTicketsService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;

    public PageId PageId { get; init; } = PageId.Battle;

    public required Label CounterText { get; init; }

    public required Node TargetFlyingTransform { get; init; }

    protected override void OnAwake()
    {
        _adsTicketsCurrencyService.OnAmountUpdated += Refresh;
        _flightHandler.AdsTicketsBarRequested += Answer;
        Refresh();
    }

    protected override void OnDestroy()
    {
        _adsTicketsCurrencyService.OnAmountUpdated -= Refresh;
        _flightHandler.AdsTicketsBarRequested -= Answer;
    }

    private void Refresh()
    {
        Node.SetActive(_adsTicketsService.HasEnoughTickets);
        CounterText.Text = _adsTicketsCurrencyService.Amount.ToString(CultureInfo.InvariantCulture);
    }

    private void Answer(Action<Node> answer, PageId pageId)
    {
        if (pageId == PageId)
            answer(TargetFlyingTransform);
    }
}
