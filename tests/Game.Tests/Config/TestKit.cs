using Zorvel.Config.Sources;
using Zorvel.Config.Tables;
using Zorvel.Progress.Builds;
using Zorvel.Services.Vexo;

namespace Zorvel.Tests.Config;

/// <summary>A publisher's kit that delivers what a test gives it.</summary>
internal sealed class TestKit : IVKManager
{
    public VexoKitGameConfig GameConfig { get; } = new();
    public bool IsInitialized => true;
    public bool IsPremium { get; private set; }
    public string BuildVersion => "";
    public VexoKitLanguage CurrentLanguage => VexoKitLanguage.English;

    public static RemoteConfigService Production(World world) => Remote(world, BuildEnvironment.Production);

    public static RemoteConfigService Remote(World world, BuildEnvironment kind)
    {
        var build = new BuildEnvironmentConfig { BuildEnvironment = kind };
        return new(world, new GoogleConfigService(null!, build, world.Storage), build);
    }

    public void Initialize(VexoKitConfig config)
    {
    }

    public void HideBanner(bool isExternalCall)
    {
    }

    public void EnablePremium() => IsPremium = true;

    public void DisablePremium() => IsPremium = false;

    public void OverrideSystemLanguage(VexoKitLanguage language)
    {
    }

    public bool HasLocalizedMessage(string key) => false;

    public string GetLocalizedString(string key, params string?[] values) => key;

    public void OpenSupportPage(string extra)
    {
    }

    public void TrackEvent(string eventName, params object?[] parameters)
    {
    }
}
