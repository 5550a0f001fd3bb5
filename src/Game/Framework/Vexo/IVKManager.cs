namespace Zorvel.Framework.Vexo;

/// <summary>What the game asks of the publisher's kit, whoever stands in for it.</summary>
public interface IVKManager
{
    VexoKitGameConfig GameConfig { get; }
    bool IsInitialized { get; }
    bool IsPremium { get; }
    string BuildVersion { get; }
    VexoKitLanguage CurrentLanguage { get; }

    /// <summary>Whether the player lives where he must be able to take his consent back; none while nobody knows.</summary>
    bool? IsGdprApplicable { get; }

    string PrivacyPolicyLink { get; }

    void Initialize(VexoKitConfig config);
    void HideBanner(bool isExternalCall);
    void EnablePremium();
    void DisablePremium();
    bool IsRewardedAvailable(string place);

    /// <param name="onClose">Told whether the reward is earned.</param>
    void ShowRewarded(string place, Action<bool> onClose);

    bool IsInterstitialAvailable(string place);

    /// <summary>Tells whether an ad was started.</summary>
    bool ShowInterstitial(string place, Action? onClose);

    void OverrideSystemLanguage(VexoKitLanguage language);
    bool HasLocalizedMessage(string key);

    /// <summary>The text in the player's language, with the values in its places {0}, {1}…</summary>
    string GetLocalizedString(string key, params string?[] values);

    /// <summary>Does nothing while it is open.</summary>
    void ShowDebugMenu();

    void OpenSupportPage(string extra);
    void RevokeGdprConsent();
    void TrackEvent(string eventName, params object?[] parameters);
}

public static class VKManager
{
    /// <summary>The publisher's kit of the game that runs here.</summary>
    public static IVKManager Instance => World.Current.Container.Resolve<IVKManager>();
}
