/*
 * Forwards static calls to VKManager.Instance, which is read anew at each call, so this class
 * keeps no state and follows whichever instance is current. LocalizationService reads its texts
 * through here.
 */
namespace Zorvel.Services.Vexo;

/// <summary>The face of the publisher's kit. Everything goes to the kit of the game that runs here.</summary>
public static class VexoKit
{
    public static VexoKitGameConfig gameConfig => VKManager.Instance.GameConfig;

    public static bool isInitialized => VKManager.Instance.IsInitialized;

    /// <summary>Whether the player has bought himself free of ads.</summary>
    public static bool isPremium => VKManager.Instance.IsPremium;

    public static void init(VexoKitConfig withConfig) => VKManager.Instance.Initialize(withConfig);

    /// <summary>
    /// Passes true for isExternalCall, so callers of this class cannot choose that flag.
    /// </summary>
    public static void hideBanner() => VKManager.Instance.HideBanner(isExternalCall: true);

    public static void enablePremium() => VKManager.Instance.EnablePremium();

    public static void disablePremium() => VKManager.Instance.DisablePremium();

    public static VexoKitLanguage getCurrentLanguage() => VKManager.Instance.CurrentLanguage;

    public static void overrideSystemLanguage(VexoKitLanguage language) => VKManager.Instance.OverrideSystemLanguage(language);

    /// <summary>
    /// LocalizationService asks this before getLocalizedString and uses an empty text when the
    /// answer is false.
    /// </summary>
    public static bool hasLocalizedMessage(string key) => VKManager.Instance.HasLocalizedMessage(key);

    public static string getLocalizedString(string key, params string?[] values) =>
        VKManager.Instance.GetLocalizedString(key, values);

    public static void OpenSupportPage(string extra) => VKManager.Instance.OpenSupportPage(extra);

    /// <summary>
    /// IVKManager does not declare this call or TrackRewardedOffer, so both depend on the type of
    /// VKManager.Instance.
    /// </summary>
    public static void trackApplicationLoaded() => VKManager.Instance.TrackApplicationLoaded();

    public static void trackRewardedOffer(string place, string extra) => VKManager.Instance.TrackRewardedOffer(place, extra);

    /// <summary>
    /// Sends two parameters with the event: eventParam, then an empty string.
    /// </summary>
    public static void trackEvent(string eventName, string eventParam) =>
        VKManager.Instance.TrackEvent(eventName, eventParam, "");
}
