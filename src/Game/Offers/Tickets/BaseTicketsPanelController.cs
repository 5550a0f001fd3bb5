using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers.Tickets;

/// <summary>
/// Brings the popup of an offer of tickets to a player who has none: before every other level, after some videos in a row, and when
/// he has spent his last. Each popup that he refuses is followed by a pause.
/// </summary>
public abstract class BaseTicketsPanelController(
    AdsHandler adsHandler, AdsTicketsCurrencyService tickets, GeneralProgressService progress, MutedPopups muted, OfferPopups popups)
    : IPreLevelPopup, IInitializable, IDisposable
{
    public abstract PopupStep Step { get; }

    public abstract BaseTicketsOffer Offer { get; }

    protected GeneralProgressService Progress => progress;

    protected OfferPopups Popups => popups;

    private TicketsOfferRecord Data => Offer.CurrentData;

    private bool IsPopupAvailable => Offer.Product != null && tickets.Amount <= 0 && Offer.Now > Data.nextAvailablePopUpTime;

    public void Initialize()
    {
        adsHandler.OnAdsReceived += TryTriggerByAds;
        tickets.OnAfterSpend += OnTicketSpent;
    }

    public void Dispose()
    {
        adsHandler.OnAdsReceived -= TryTriggerByAds;
        tickets.OnAfterSpend -= OnTicketSpent;
    }

    public Task TryShow()
    {
        if (!IsPopupAvailable || !TakeTurnBeforeLevel())
            return Task.CompletedTask;
        Offer.Save();
        return Open(byPlayer: false);
    }

    /// <summary>Ends when the popup is gone.</summary>
    public abstract Task Open(bool byPlayer);

    /// <summary>A popup that came by itself is closed; it counts unless a purchase has ended the window.</summary>
    public void PopupShown()
    {
        if (!Offer.IsAvailable)
            return;
        var cooldowns = Offer.OfferParam.PopUpCooldowns;
        Data.viewedPopUPCounter++;
        Data.nextAvailablePopUpTime = Offer.Now.AddMinutes(cooldowns.Take(Data.popUpCooldownIndex + 1).LastOrDefault());
        Data.popUpCooldownIndex = Math.Max(0, Math.Min(Data.popUpCooldownIndex + 1, cooldowns.Length - 1));
        Offer.Save();
    }

    /// <summary>Whether the level before which the player stands has a popup left, which is used up by asking.</summary>
    protected virtual bool TakeTurnBeforeLevel()
    {
        var level = progress.LevelShowNumber;
        if (level % 2 != 0 || Data.lastShowedLevel == level)
            return false;
        Data.lastShowedLevel = level;
        return true;
    }

    protected virtual void TryTriggerByLastTicketSpend()
    {
        if (IsPopupAvailable)
            RequestPopup();
    }

    protected void RequestPopup()
    {
        if (Offer.Product != null && !muted.Contains(Step) && !popups.WouldDisturb)
            Open(byPlayer: false).Forget();
    }

    private void OnTicketSpent(long spent)
    {
        if (tickets.Amount == 0)
            TryTriggerByLastTicketSpend();
    }

    /// <summary>The first video of a count never brings the popup. One that a ticket stands for is reported while the ticket is still held.</summary>
    private void TryTriggerByAds(bool isRewarded)
    {
        if (!isRewarded || !IsPopupAvailable)
            return;
        var isFirst = Data.viewedAdsCounter == 0;
        if (isFirst || Offer.Now - Data.firstViewedAdsTime > TimeSpan.FromMinutes(Offer.OfferParam.PeriodForViewedAds))
            (Data.viewedAdsCounter, Data.firstViewedAdsTime) = (0, Offer.Now);
        var isDue = ++Data.viewedAdsCounter >= Offer.OfferParam.ViewedAdsToShowPopup && !isFirst;
        if (isDue)
            Data.viewedAdsCounter = 0;
        Offer.Save();
        if (isDue)
            RequestPopup();
    }
}
