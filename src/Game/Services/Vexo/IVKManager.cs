namespace Zorvel.Services.Vexo;

/// <summary>What the game asks of the publisher's kit, whoever stands in for it.</summary>
public interface IVKManager
{
    VexoKitGameConfig GameConfig { get; }
    bool IsInitialized { get; }
    bool IsPremium { get; }
    string BuildVersion { get; }
    VexoKitLanguage CurrentLanguage { get; }

    void Initialize(VexoKitConfig config);
    void HideBanner(bool isExternalCall);
    void EnablePremium();
    void DisablePremium();
    void OverrideSystemLanguage(VexoKitLanguage language);
    bool HasLocalizedMessage(string key);

    /// <summary>The text in the player's language, with the values in its places {0}, {1}…</summary>
    string GetLocalizedString(string key, params string?[] values);

    void OpenSupportPage(string extra);
    void TrackEvent(string eventName, params object?[] parameters);
}
