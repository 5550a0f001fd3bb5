/*
 * Offers the publisher's kit as static calls, so that callers need no reference to the manager
 * behind it. Each member looks up the manager through VKManager.Instance when it is called and
 * keeps nothing itself, so a world whose container can resolve the manager must be there before
 * the first use. Ads, texts and consent are passed straight on. The tracking methods all meet in
 * Track, which sends an event name and a list of values without names, so the order of the values
 * is what gives them meaning.
 */
using Newtonsoft.Json;

namespace Zorvel.Framework.Vexo;

/// <summary>The face of the publisher's kit. Everything goes to the kit of the game that runs here.</summary>
public static class VexoKit
{
    public static VexoKitGameConfig gameConfig => VKManager.Instance.GameConfig;

    public static bool isInitialized => VKManager.Instance.IsInitialized;

    /// <summary>Whether the player has bought himself free of ads.</summary>
    public static bool isPremium => VKManager.Instance.IsPremium;

    public static void init(VexoKitConfig withConfig) => VKManager.Instance.Initialize(withConfig);

    /// <summary>
    /// Callers here cannot choose the flag: a call through this class counts as external.
    /// </summary>
    public static void hideBanner() => VKManager.Instance.HideBanner(isExternalCall: true);

    public static void enablePremium() => VKManager.Instance.EnablePremium();

    public static void disablePremium() => VKManager.Instance.DisablePremium();

    public static bool isRewardedAvailable(string place) => VKManager.Instance.IsRewardedAvailable(place);

    /// <param name="onCloseCallback">Told whether the reward is earned.</param>
    public static void showRewarded(string place, Action<bool> onCloseCallback) =>
        VKManager.Instance.ShowRewarded(place, onCloseCallback);

    public static bool isInterstitialAvailable(string place) => VKManager.Instance.IsInterstitialAvailable(place);

    /// <summary>
    /// The result speaks of the start of an ad, while onCloseCallback, which may be null, belongs
    /// to its end.
    /// </summary>
    public static bool showInterstitial(string place, Action? onCloseCallback) =>
        VKManager.Instance.ShowInterstitial(place, onCloseCallback);

    public static VexoKitLanguage getCurrentLanguage() => VKManager.Instance.CurrentLanguage;

    public static void overrideSystemLanguage(VexoKitLanguage language) => VKManager.Instance.OverrideSystemLanguage(language);

    public static bool hasLocalizedMessage(string key) => VKManager.Instance.HasLocalizedMessage(key);

    /// <summary>
    /// The values are handed on as the whole list, not nested as one value, so the first one still
    /// fills {0}.
    /// </summary>
    public static string getLocalizedString(string key, params string?[] values) =>
        VKManager.Instance.GetLocalizedString(key, values);

    public static void OpenSupportPage(string extra) => VKManager.Instance.OpenSupportPage(extra);

    /// <summary>
    /// Has three answers: null means not known yet, so a caller must not read it as no.
    /// </summary>
    public static bool? isGdprApplicable() => VKManager.Instance.IsGdprApplicable;

    public static void revokeGdprConsent() => VKManager.Instance.RevokeGdprConsent();

    public static string GetPrivacyPolicyLink() => VKManager.Instance.PrivacyPolicyLink;

    /// <summary>
    /// Sends two values, the second always empty text.
    /// </summary>
    public static void trackEvent(string eventName, string eventParam) => Track(eventName, eventParam, "");

    public static void trackEvent(string eventName, int eventParam1, string? eventParam2, string? eventParam3) =>
        Track(eventName, eventParam1, eventParam2, eventParam3);

    public static void trackEvent(
        string eventName, int eventParam1, int eventParam2, string? eventParam3, string? eventParam4) =>
        Track(eventName, eventParam1, eventParam2, eventParam3, eventParam4);

    /// <summary>
    /// The tag goes first, which moves the other values one place back compared with trackEvent.
    /// </summary>
    public static void trackTagEvent(
        string eventName, string? tag, int eventParam1, int eventParam2, string? eventParam3, string? eventParam4) =>
        Track(eventName, tag, eventParam1, eventParam2, eventParam3, eventParam4);

    public static void trackApplicationLoaded() => Track("application_loaded");

    /// <summary>
    /// The three level events share one order of values; a change to one makes it differ from the
    /// other two.
    /// </summary>
    public static void trackLevelStarted(string tag, int level, long score, string extra1, int number, string extra2) =>
        Track("level_started", tag, level, score, extra1, number, extra2);

    public static void trackLevelCompleted(string tag, int level, long score, string extra1, int number, string extra2) =>
        Track("level_completed", tag, level, score, extra1, number, extra2);

    public static void trackLevelFailed(string tag, int level, long score, string extra1, int number, string extra2) =>
        Track("level_failed", tag, level, score, extra1, number, extra2);

    /// <summary>
    /// Name and number travel as values of their own here; the completed and failed events carry
    /// only what customData holds.
    /// </summary>
    public static void trackChunkStarted(string name, int sequenceNumber, Dictionary<string, object> customData) =>
        Track("chunk_started", name, sequenceNumber, Text(customData));

    public static void trackChunkCompleted(Dictionary<string, object> customData) =>
        Track("chunk_completed", Text(customData));

    public static void trackChunkFailed(Dictionary<string, object> customData) => Track("chunk_failed", Text(customData));

    /// <summary>
    /// Amounts go out as given, without a change of sign: the event name alone tells income from
    /// outcome.
    /// </summary>
    public static void trackSoftIncome(long amount, long total, string? place, string? extra) =>
        Track("soft_income", amount, total, place, extra);

    public static void trackSoftOutcome(long amount, long total, string? place, string? extra) =>
        Track("soft_outcome", amount, total, place, extra);

    public static void trackHardIncome(long amount, long total, string? place, string? extra) =>
        Track("hard_income", amount, total, place, extra);

    public static void trackHardOutcome(long amount, long total, string? place, string? extra) =>
        Track("hard_outcome", amount, total, place, extra);

    public static void trackRewardedOffer(string place, string extra) => Track("rewarded_offer", place, extra);

    /// <summary>
    /// Only the id of the product is sent, not its type.
    /// </summary>
    public static void trackPurchase(ProductData purchasedProduct, string placement) =>
        Track("purchase", purchasedProduct.Id, placement);

    private static void Track(string eventName, params object?[] parameters) =>
        VKManager.Instance.TrackEvent(eventName, parameters);

    /// <summary>
    /// Turns the data into one JSON text at the moment of the call, so later changes to the
    /// dictionary do not reach the event. An empty dictionary becomes {}.
    /// </summary>
    private static string Text(Dictionary<string, object> customData) => JsonConvert.SerializeObject(customData);
}
