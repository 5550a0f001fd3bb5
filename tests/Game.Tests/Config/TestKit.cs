/*
 * Stands in for the publisher's kit in tests, with fixed answers for most questions and a few
 * switches that a test can turn. A test sets HasVideos, lets the game show a rewarded video, then
 * calls the callback kept in Video to end it; tracked events pile up in Tracked for later checks.
 * The static methods build a remote config service on a World's storage for tests that need
 * configs and no kit.
 */
using Zorvel.Config;
using Zorvel.Config.Sources;
using Zorvel.Config.Tables;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Vexo;

namespace Zorvel.Tests.Config;

/// <summary>A publisher's kit that delivers what a test gives it.</summary>
internal sealed class TestKit : IVKManager
{
    public VexoKitGameConfig GameConfig { get; } = new();
    public bool IsInitialized => true;
    public bool IsPremium { get; private set; }
    public string BuildVersion => "";
    public VexoKitLanguage CurrentLanguage => VexoKitLanguage.English;
    public bool? IsGdprApplicable => null;
    public string PrivacyPolicyLink => "";

    public List<(string Name, object?[] Parameters)> Tracked { get; } = [];

    public static IConfigService Production(World world) => Remote(world, BuildEnvironment.Production);

    public static IConfigService Remote(World world, BuildEnvironment kind)
    {
        var build = new BuildEnvironmentConfig { BuildEnvironment = kind };
        // The sheet source is null, so a read of a sheet would fail. Production asks for none;
        // with Development, leave table versions out of the world's storage.
        return new RemoteConfigService(world, new GoogleConfigService(null!, build, world.Storage), build);
    }

    public void Initialize(VexoKitConfig config)
    {
    }

    public void HideBanner(bool isExternalCall)
    {
    }

    public void RevokeGdprConsent()
    {
    }

    public void EnablePremium() => IsPremium = true;

    public void DisablePremium() => IsPremium = false;

    public bool HasVideos { get; set; }

    /// <summary>The video that runs, to be closed with whether it was watched.</summary>
    public Action<bool>? Video { get; private set; }

    public bool IsRewardedAvailable(string place) => HasVideos;

    /// <summary>
    /// The callback is kept, not called, so the video counts as running until the test invokes it
    /// with true or false.
    /// </summary>
    public void ShowRewarded(string place, Action<bool> onClose) => Video = onClose;

    public bool IsInterstitialAvailable(string place) => HasVideos;

    /// <summary>
    /// The result follows HasVideos, and onClose is not called, so code that waits for it gets no
    /// answer from this kit.
    /// </summary>
    public bool ShowInterstitial(string place, Action? onClose) => HasVideos;

    public void OverrideSystemLanguage(VexoKitLanguage language)
    {
    }

    /// <summary>Every text is its key.</summary>
    public bool HasLocalizedMessage(string key) => key != "";

    public string GetLocalizedString(string key, params string?[] values) => key;

    public void ShowDebugMenu()
    {
    }

    public void OpenSupportPage(string extra)
    {
    }

    public void TrackEvent(string eventName, params object?[] parameters) => Tracked.Add((eventName, parameters));
}
