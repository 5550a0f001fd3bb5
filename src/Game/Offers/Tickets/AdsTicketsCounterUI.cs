/*
 * Keeps a ticket counter in step with the currency service: a changed amount refreshes its text
 * and visibility, and a spend plays the drop animation. It also answers the flight handler's
 * request for a target node. OnAwake subscribes to the services and OnDestroy takes the same
 * handlers off again, as the events would otherwise still reach a destroyed counter.
 */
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
    [Inject] private readonly RedirectUIService _redirectUIService = null!;

    public PageId PageId { get; init; } = PageId.Battle;

    public required Label CounterText { get; init; }

    public required Node TargetFlyingTransform { get; init; }

    /// <summary>Leads to the shop's tickets.</summary>
    public required BaseButton RedirectButton { get; init; }

    public required SpentTicketsCounterAnimator SpentAnimator { get; init; }

    protected override void OnAwake()
    {
        RedirectButton.OnClicked += () => _redirectUIService.RedirectToTicketsPurchasePlace().Forget();
        _adsTicketsCurrencyService.OnAfterSpend += OnAfterSpend;
        _adsTicketsCurrencyService.OnAmountUpdated += Refresh;
        _flightHandler.AdsTicketsBarRequested += Answer;
        // The events tell only of later changes, so the present amount is drawn once here.
        Refresh();
    }

    protected override void OnDestroy()
    {
        _adsTicketsCurrencyService.OnAfterSpend -= OnAfterSpend;
        _adsTicketsCurrencyService.OnAmountUpdated -= Refresh;
        _flightHandler.AdsTicketsBarRequested -= Answer;
    }

    private void Refresh()
    {
        Node.SetActive(_adsTicketsService.HasEnoughTickets);
        CounterText.Text = _adsTicketsCurrencyService.Amount.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The falling number takes the counter's text size, so the two match.
    /// </summary>
    private void OnAfterSpend(long amount) => SpentAnimator.Spend(amount, CounterText.Size);

    private void Answer(Action<Node> answer, PageId pageId)
    {
        // A counter of another page stays silent, so the asker gets the node of the page it named.
        if (pageId == PageId)
            answer(TargetFlyingTransform);
    }
}
