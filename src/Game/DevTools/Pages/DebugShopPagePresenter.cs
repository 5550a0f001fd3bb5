namespace Zorvel.DevTools;

/// <summary>Lets offers and free takes come again.</summary>
public sealed class DebugShopPagePresenter(OfferTools offers) : DebugPagePresenterBase
{
    private int _dailyStep;
    private int _rewardIndex;
    private int _purchaseIndex;

    public override IEnumerable<DebugRow> Rows() =>
    [
        new("Free takes", new DebugButton("Reset wares", offers.ResetFreeRewarded), new DebugButton("Reset rolls", offers.ResetFreePortal)),
        new(
            "Reset",
            new DebugButton("Game boost", offers.ResetGameBoost),
            new DebugButton("No ads", offers.ResetNoAds),
            new DebugButton("Starter pack", offers.ResetStarterPack)),
        new(
            "Daily offer, step 0-4",
            new DebugNumber(() => $"{_dailyStep}", step => _dailyStep = step),
            new DebugButton("Set", () => offers.ResetDailyOffer(_dailyStep))),
        new("Tickets offer", new DebugButton("Popup now", offers.ResetTickets), new DebugButton("Ends in 5 s", offers.RewindTickets))
        {
            IsMarked = () => offers.IsTicketsPopupDue,
        },
        new("Pack, reward 0-4", new DebugNumber(() => $"{_rewardIndex}", index => _rewardIndex = index)),
        new("Pack, price 0-2", new DebugNumber(() => $"{_purchaseIndex}", index => _purchaseIndex = index)),
        new(
            "Evolution pack",
            new DebugButton("Offer it", () => offers.SetEvoPack(_rewardIndex, _purchaseIndex)),
            new DebugButton("End it", offers.RewindEvoPack)),
    ];

    public override void RefreshView() => _dailyStep = _rewardIndex = _purchaseIndex = 0;
}
