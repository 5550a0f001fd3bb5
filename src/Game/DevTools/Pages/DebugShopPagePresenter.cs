namespace Zorvel.DevTools;

/// <summary>Lets offers and free takes come again.</summary>
public sealed class DebugShopPagePresenter(OfferTools offers) : DebugPagePresenterBase
{
    private int _dailyStep;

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
    ];

    public override void RefreshView() => _dailyStep = 0;
}
