/*
 * Pops a bubble in at start, keeps its cost mark in step with the player's tickets, and on Burst
 * swells and fades it before destroying its node. The marks are worked out once at start and again
 * whenever the ticket amount changes, until destruction ends the subscription.
 */
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Battle;

/// <summary>A bubble on the screen, with a mark of what it costs: a video, a ticket or nothing.</summary>
public sealed class BubbleBoosterView : Component
{
    [Inject] private readonly AdsTicketsService _adsTicketsService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _tickets = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;

    public required Button Button { get; init; }

    public required CanvasGroup Group { get; init; }

    public required Node AdsGroupRoot { get; init; }

    public required Node TicketIcon { get; init; }

    /// <summary>From now on it takes no taps.</summary>
    public void Burst()
    {
        // Whoever holds the bubble may call this after it has been destroyed.
        if (!Exists(this))
            return;
        // Comes first because the node lives on for the 0.15 seconds of the fade and could still
        // be tapped.
        Button.ClearListeners();
        Node.TweenScale(1.5f, 0.15f).Ease(Ease.OutSine).InRealTime().LinkedTo(this);
        Group.TweenAlpha(0, 0.15f).InRealTime().LinkedTo(this).OnDone(() => Node.Destroy());
    }

    protected override void OnStart()
    {
        _tickets.OnAmountUpdated += ResolveBoosterADSView;
        ResolveBoosterADSView();
        Node.TweenScale(1, 0.35f).Ease(Ease.OutBack).InRealTime().LinkedTo(this);
    }

    protected override void OnDestroy() => _tickets.OnAmountUpdated -= ResolveBoosterADSView;

    private void ResolveBoosterADSView()
    {
        var hasTicket = _adsTicketsService.HasEnoughTickets;
        TicketIcon.SetActive(hasTicket);
        // With tickets enabled, the video mark shows only when they don't suffice; otherwise it
        // shows unless the premium is active.
        AdsGroupRoot.SetActive(_adsTicketsService.AdsTicketsEnabled ? !hasTicket : !_noAdsPremiumService.IsActive());
    }
}
