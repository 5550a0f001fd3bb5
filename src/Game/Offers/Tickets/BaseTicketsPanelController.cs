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
public abstract class BaseTicketsPanelController : IPreLevelPopup, IInitializable, IDisposable
{
    [Inject] private readonly World _world = null!;
    [Inject] private readonly IShopProgress _shopProgress = null!;
    [Inject] private readonly AdsHandler _adsHandler = null!;
    [Inject] private readonly AdsTicketsCurrencyService _tickets = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly MutedPopups _muted = null!;
    [Inject] private readonly OfferPopups _popups = null!;

    public abstract PopupStep Step { get; }

    public abstract BaseTicketsOffer Offer { get; }

    protected GeneralProgressService Progress => _progress;

    protected OfferPopups Popups => _popups;

    private TicketsOfferRecord Data => Offer.CurrentData;

    private DateTime Now => _world.Clock.Now;

    private bool IsPopupAvailable => Offer.Product != null && _tickets.Amount <= 0 && Now > Data.nextAvailablePopUpTime;

    public void Initialize()
    {
        _adsHandler.OnAdsReceived += TryTriggerByAds;
        _tickets.OnAfterSpend += OnTicketSpent;
    }

    public void Dispose()
    {
        _adsHandler.OnAdsReceived -= TryTriggerByAds;
        _tickets.OnAfterSpend -= OnTicketSpent;
    }

    public Task TryShow()
    {
        if (!IsPopupAvailable || !TakeTurnBeforeLevel())
            return Task.CompletedTask;
        _shopProgress.SaveData(true);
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
        Data.nextAvailablePopUpTime = Now.AddMinutes(cooldowns.Take(Data.popUpCooldownIndex + 1).LastOrDefault());
        Data.popUpCooldownIndex = Math.Max(0, Math.Min(Data.popUpCooldownIndex + 1, cooldowns.Length - 1));
        _shopProgress.SaveData(true);
    }

    /// <summary>Whether the level before which the player stands has a popup left, which is used up by asking.</summary>
    protected virtual bool TakeTurnBeforeLevel()
    {
        var level = _progress.LevelShowNumber;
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
        if (Offer.Product != null && !_muted.Contains(Step) && !_popups.WouldDisturb)
            Open(byPlayer: false).Forget();
    }

    private void OnTicketSpent(long spent)
    {
        if (_tickets.Amount == 0)
            TryTriggerByLastTicketSpend();
    }

    /// <summary>The first video of a count never brings the popup. One that a ticket stands for is reported while the ticket is still held.</summary>
    private void TryTriggerByAds(bool isRewarded)
    {
        if (!isRewarded || !IsPopupAvailable)
            return;
        var isFirst = Data.viewedAdsCounter == 0;
        if (isFirst || Now - Data.firstViewedAdsTime > TimeSpan.FromMinutes(Offer.OfferParam.PeriodForViewedAds))
            (Data.viewedAdsCounter, Data.firstViewedAdsTime) = (0, Now);
        var isDue = ++Data.viewedAdsCounter >= Offer.OfferParam.ViewedAdsToShowPopup && !isFirst;
        if (isDue)
            Data.viewedAdsCounter = 0;
        _shopProgress.SaveData(true);
        if (isDue)
            RequestPopup();
    }
}
