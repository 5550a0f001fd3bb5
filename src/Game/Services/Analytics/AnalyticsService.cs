/*
 * Reports one mode's levels, stages, currency changes, shop steps and rewarded offers to VexoKit,
 * and echoes events to a debug log. Initialize registers the service in ModeAnalytics.Running,
 * where it stays until Dispose or until another mode's service takes the place. Public methods
 * hand an event name, and often the VexoKit method to call, to a few private helpers, which add
 * JSON pictures of the player's state where the event carries one. LevelName is read at the moment
 * of sending, so it has to be set before the level's events. ChunkStarted leaves a text that later
 * soft and hard currency events carry.
 */
using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics.Contexts;

namespace Zorvel.Services.Analytics;

/// <summary>Tells analytics what happens in one mode. Most events carry a picture of the player's state.</summary>
public sealed class AnalyticsService(
    GameMode gameMode,
    ModeAnalytics modeAnalytics,
    GeneralProgressService generalProgress,
    NoAdsPremiumService noAdsPremium,
    ContextCreatorService contexts,
    IDebugSettings debugSettings) : IInitializable, IDisposable
{
    /// <summary>
    /// Added to soft currency, fuel and ticket places in boss mode, so "sell_block" is reported as
    /// "sell_block_boss".
    /// </summary>
    public const string BOSS_MODE_POSTFIX = "_boss";

    private readonly AnalyticsLog _log = new(debugSettings);
    /// <summary>
    /// Set by ChunkFailed and cleared by LevelStarted; while it is true, stage events return before
    /// they send or log anything.
    /// </summary>
    private bool _trackChunkBlocked;
    /// <summary>
    /// Level name and stage number from the last ChunkStarted that was not blocked, null before the
    /// first. A level's start or end does not reset it, so currency events between levels still
    /// name the latest stage.
    /// </summary>
    private string? _lastLevelChunkExtra;

    /// <summary>
    /// Lets TrackLevel take any of the three VexoKit level methods as an argument; it passes 0 for
    /// both score and number.
    /// </summary>
    private delegate void LevelTracker(string tag, int level, long score, string extra1, int number, string extra2);

    private delegate void CurrencyTracker(long amount, long total, string? place, string? extra);

    /// <summary>Of the last level that was built.</summary>
    public string? LevelName { get; set; }

    private string MetaJson => contexts.GetJSONContext(ContextType.Meta);

    private string BattleJson => contexts.GetJSONContext(ContextType.Battle);

    public void Initialize() => modeAnalytics.Running = this;

    public void Dispose()
    {
        // Clears the link only while it still points here, so disposing an old mode late does not
        // unregister a newer mode's service.
        if (modeAnalytics.Running == this)
            modeAnalytics.Running = null;
    }

    public void LevelStarted()
    {
        // Without this, a stage failed in an earlier attempt would keep the new level's stage
        // events silent.
        _trackChunkBlocked = false;
        TrackLevel("level_started", VexoKit.trackLevelStarted);
    }

    public void LevelCompleted() => TrackLevel("level_completed", VexoKit.trackLevelCompleted);

    public void LevelFailed() => TrackLevel("level_failed", VexoKit.trackLevelFailed);

    public void ChunkStarted(int chunkIndex)
    {
        if (_trackChunkBlocked)
            return;
        var levelName = LevelName ?? "";
        // Stages are counted from 0 in the code and from 1 in analytics: level "forest" with
        // chunkIndex 0 gives "forest:1".
        _lastLevelChunkExtra = $"{levelName}:{chunkIndex + 1}";
        var data = ChunkData();
        VexoKit.trackChunkStarted(levelName, chunkIndex + 1, data);
        _log.LogEvent("chunk_started", levelName, chunkIndex + 1, JsonConvert.SerializeObject(data));
    }

    public void ChunkCompleted() => TrackChunk("chunk_completed", VexoKit.trackChunkCompleted);

    /// <summary>Silences the stages until the next level starts.</summary>
    public void ChunkFailed()
    {
        TrackChunk("chunk_failed", VexoKit.trackChunkFailed);
        // Has to follow the call above, because TrackChunk sends nothing once the flag is set. A
        // second failure in the same level is therefore not reported.
        _trackChunkBlocked = true;
    }

    /// <param name="pastTotal">The balance before the change.</param>
    public void SoftIncome(long amount, long pastTotal, string? place) =>
        TrackCurrency("soft_income", VexoKit.trackSoftIncome, amount, pastTotal, ResolvePlaceToBossMode(place));

    /// <inheritdoc cref="SoftIncome"/>
    public void SoftOutcome(long amount, long pastTotal, string? place) =>
        TrackCurrency("soft_outcome", VexoKit.trackSoftOutcome, amount, pastTotal, ResolvePlaceToBossMode(place));

    /// <inheritdoc cref="SoftIncome"/>
    public void HardIncome(long amount, long pastTotal, string? place) =>
        TrackCurrency("hard_income", VexoKit.trackHardIncome, amount, pastTotal, place);

    /// <inheritdoc cref="SoftIncome"/>
    public void HardOutcome(long amount, long pastTotal, string? place)
    {
        // Spending of zero or less is not reported; the other currency methods pass such amounts
        // on.
        if (amount > 0)
            TrackCurrency("hard_outcome", VexoKit.trackHardOutcome, amount, pastTotal, place);
    }

    /// <param name="amountBefore">The balance before the change.</param>
    public void FuelIncome(long income, long amountBefore, string? place) =>
        TrackCurrencyByTag("fuel_income", income, amountBefore, place);

    /// <inheritdoc cref="FuelIncome"/>
    public void FuelOutcome(long outcome, long amountBefore, string? place) =>
        TrackCurrencyByTag("fuel_outcome", outcome, amountBefore, place);

    /// <inheritdoc cref="FuelIncome"/>
    public void TicketsIncome(long income, long amountBefore, string? place) =>
        TrackCurrencyByTag("ticket_income", income, amountBefore, place);

    /// <inheritdoc cref="FuelIncome"/>
    public void TicketsOutcome(long outcome, long amountBefore, string? place) =>
        TrackCurrencyByTag("ticket_outcome", outcome, amountBefore, place);

    public void TrackPurchase(ProductData product, string place) => VexoKit.trackPurchase(product, place);

    /// <summary>A rewarded video is offered; players with premium need none.</summary>
    public void TrackRewardOffer(string place)
    {
        if (noAdsPremium.IsActive())
            return;
        VexoKit.trackRewardedOffer(place, "");
        _log.LogEvent("trackRewardedOffer", place);
    }

    /// <param name="isForceOpened">By the game, not by the player.</param>
    public void TrackShopOpened(bool isForceOpened)
    {
        // The picture is drawn up once and used twice, so the log shows exactly the text that was
        // sent.
        var (opened, meta) = (OpenedBy(isForceOpened), MetaJson);
        VexoKit.trackEvent("shop", opened, "none", meta);
        _log.LogEvent("shop", opened, "none", meta);
    }

    public void TrackIapOffer(string productId, bool isForceOpened) =>
        TrackTag("iap_offer", productId, OpenedBy(isForceOpened), 0, "none");

    public void TrackIapAttempt(string productId, bool isForceOpened) =>
        TrackTag("iap_attempt", productId, OpenedBy(isForceOpened), 0, "none");

    public void TrackIapResult(string productId, bool isForceOpened, PurchaseStatus result) =>
        TrackTag("iap_result", productId, OpenedBy(isForceOpened), ConvertPurchaseResultToValue(result), "none");

    public void TrackProfileLevelUp(int profileLevel, string placement)
    {
        var meta = MetaJson;
        VexoKit.trackEvent("player_levelup", profileLevel, 0, placement, meta);
        _log.LogEvent("player_levelup", profileLevel, 0, placement, meta);
    }

    /// <param name="checkpointStage">Counted from 1.</param>
    public void CheckpointUsed(int checkpointStage, bool isForAds) =>
        TrackTag("checkpoint_used", LevelName, checkpointStage, 0, isForAds ? "RV" : "fuel");

    /// <inheritdoc cref="CheckpointUsed"/>
    public void CheckpointShowed(int checkpointStage) => TrackTag("checkpoint_showed", LevelName, checkpointStage, 0, null);

    private void TrackLevel(string eventName, LevelTracker track)
    {
        // All values are gathered before sending, so tracker and log agree. A level without a name
        // is sent as an empty text, and both pictures go along: battle first, then meta.
        var (tag, level, battle, meta) = (LevelName ?? "", generalProgress.LevelShowNumber, BattleJson, MetaJson);
        track(tag, level, 0, battle, 0, meta);
        _log.LogTagEvent(eventName, tag, level, 0, battle, 0, meta);
    }

    private void TrackChunk(string eventName, Action<Dictionary<string, object>> track)
    {
        if (_trackChunkBlocked)
            return;
        var data = ChunkData();
        track(data);
        _log.LogEvent(eventName, JsonConvert.SerializeObject(data));
    }

    private void TrackCurrency(string eventName, CurrencyTracker track, long amount, long pastTotal, string? place)
    {
        // Both numbers pass through ConvertLongToInt, then widen back to long for the tracker. The
        // second one is the balance before the change, although the delegate calls it total.
        var (change, before) = (amount.ConvertLongToInt(), pastTotal.ConvertLongToInt());
        track(change, before, place, _lastLevelChunkExtra);
        _log.LogEvent(eventName, change, before, place, _lastLevelChunkExtra);
    }

    /// <summary>
    /// Fuel and tickets have no tracker of their own and go out as tagged events. Only classic mode
    /// fills the tag with the level name. Spending 5 of 20 fuel on "level_start" in boss mode sends
    /// a null tag, 5, 20 and "level_start_boss".
    /// </summary>
    private void TrackCurrencyByTag(string eventName, long amount, long amountBefore, string? place) => TrackTag(
        eventName,
        gameMode == GameMode.Classic ? LevelName : null,
        amount.ConvertLongToInt(),
        amountBefore.ConvertLongToInt(),
        ResolvePlaceToBossMode(place));

    /// <summary>
    /// Shared end of the fuel, ticket, purchase and checkpoint events; it adds the meta picture as
    /// the last parameter. What the two numbers mean depends on the event, such as amount and
    /// earlier balance, or who opened the shop and the purchase result.
    /// </summary>
    private void TrackTag(string eventName, string? tag, int param1, int param2, string? param3)
    {
        var meta = MetaJson;
        VexoKit.trackTagEvent(eventName, tag, param1, param2, param3, meta);
        _log.LogEvent(eventName, tag, param1, param2, param3, meta);
    }

    private Dictionary<string, object> ChunkData() => new() { ["BattleContext"] = BattleJson };

    /// <summary>
    /// A null place stays null outside boss mode but becomes "_boss" in it, since joining texts
    /// treats null as empty. Hard currency places do not pass through here.
    /// </summary>
    private string? ResolvePlaceToBossMode(string? place) => gameMode == GameMode.Boss ? place + BOSS_MODE_POSTFIX : place;

    private static int OpenedBy(bool isForceOpened) => isForceOpened ? 2 : 1;

    /// <summary>
    /// These numbers are what analytics receives, and they do not follow from the enum's own
    /// values. A status not named here is reported as 3.
    /// </summary>
    private static int ConvertPurchaseResultToValue(PurchaseStatus purchaseStatus) => purchaseStatus switch
    {
        PurchaseStatus.Successful => 1,
        PurchaseStatus.Cancelled => 0,
        PurchaseStatus.NoConnection => 2,
        _ => 3,
    };
}

/// <summary>Leads services of the whole application to the analytics of the mode that runs, if one does.</summary>
public sealed class ModeAnalytics
{
    /// <summary>
    /// Null before a mode's service is initialized and after it is disposed, so callers have to
    /// allow for null.
    /// </summary>
    public AnalyticsService? Running { get; internal set; }
}

/// <summary>Shows testers what is sent, while their switch is on. Only texts that say something are written.</summary>
internal sealed class AnalyticsLog(IDebugSettings debugSettings)
{
    /// <summary>
    /// Read once when the service is built; flipping the switch later takes effect only with the
    /// next service.
    /// </summary>
    private readonly bool _isLogging = debugSettings.Get(DebugConst.ANALYTICS_KEY, false);

    public void LogEvent(string eventName, params object?[] eventParams)
    {
        if (_isLogging)
            Log.Analytics.Info($"[$$]\n name: {eventName},\n {Join(eventParams)}");
    }

    public void LogTagEvent(string eventName, string? tag, params object?[] eventParams)
    {
        if (_isLogging)
            Log.Analytics.Info($"[$$]\n name: {eventName}, \n tag: {tag}, \n {Join(eventParams)}");
    }

    /// <summary>
    /// Values that are not texts, numbers included, drop out, as do empty texts. Positions are
    /// numbered before that filter, so the names still match the sent order: the values 2, "none"
    /// and a JSON text give "param2" and "param3", without "param1".
    /// </summary>
    private static string Join(object?[] eventParams) => string.Join(",\n ", eventParams
        .Select((value, index) => (Text: value as string, Number: index + 1))
        .Where(param => !string.IsNullOrEmpty(param.Text))
        .Select(param => $"param{param.Number}: {param.Text}"));
}
