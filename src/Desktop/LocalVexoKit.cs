using System.Globalization;
using Newtonsoft.Json;
using Zorvel.Content.Cards;
using Zorvel.Content.Texts;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Desktop;

/// <summary>
/// Stands in for the publisher's kit: it delivers the settings of the data folder if there are any, else the shipped
/// ones, the texts that come with the program, and ads of our own.
/// </summary>
public sealed class LocalVexoKit(World world) : IVKManager
{
    private const float SecondsBetweenInterstitials = 600;
    private const int FirstLevelWithInterstitials = 4;

    private readonly LocalTexts _texts = new(world);
    private VexoKitLanguage? _language;
    private string _source = "shipped";
    private float _lastInterstitial;

    public VexoKitGameConfig GameConfig { get; private set; } = new();

    public bool IsInitialized { get; private set; }

    public bool IsPremium { get; private set; }

    public string BuildVersion => world.Device.AppVersion;

    public VexoKitLanguage CurrentLanguage => _language ??= LanguageOf(world.Device.Language);

    /// <summary>Nothing is collected here.</summary>
    public bool? IsGdprApplicable => false;

    public string PrivacyPolicyLink => VexoKitApp.Instance.PrivacyPolicy;

    public void Initialize(VexoKitConfig config) => Initialize().Forget();

    public void HideBanner(bool isExternalCall)
    {
        // There are no banners here.
    }

    public void EnablePremium() => IsPremium = true;

    public void DisablePremium() => IsPremium = false;

    public bool IsRewardedAvailable(string place) => true;

    /// <summary>There is no advertiser but ourselves.</summary>
    public void ShowRewarded(string place, Action<bool> onClose)
    {
        Show().Forget();

        async Task Show()
        {
            await AdCard.Show(world, Sponsors.Next(world.Storage));
            onClose(true);
        }
    }

    /// <summary>The pause counts from the program's start too, so that no restart shortens it.</summary>
    public bool IsInterstitialAvailable(string place) =>
        world.Clock.RealTime - _lastInterstitial >= SecondsBetweenInterstitials
        && world.Container.Resolve<GeneralProgressService>().LevelShowNumber >= FirstLevelWithInterstitials;

    public bool ShowInterstitial(string place, Action? onClose)
    {
        if (!IsInterstitialAvailable(place))
            return false;
        _lastInterstitial = world.Clock.RealTime;
        Show().Forget();
        return true;

        async Task Show()
        {
            await AdCard.Show(world, Sponsors.Next(world.Storage), canBeClosed: true);
            onClose?.Invoke();
        }
    }

    public void OverrideSystemLanguage(VexoKitLanguage language) => _language = language;

    public bool HasLocalizedMessage(string key) => _texts.Find(key, CurrentLanguage) != null;

    public string GetLocalizedString(string key, params string?[] values)
    {
        var text = _texts.Find(key, CurrentLanguage) ?? "";
        return values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);
    }

    public void ShowDebugMenu() => InfoCard.Show(
        world, "Publisher", "", BuildInfoConfig.Instance.FullInfo, $"Language: {CurrentLanguage}", $"Settings: {_source}",
        $"Free of ads: {IsPremium}", $"Connected: {world.Network.IsReachable}").Forget();

    public void OpenSupportPage(string extra) =>
        world.Device.Open($"{VexoKitApp.Instance.SupportPage}?topic={Uri.EscapeDataString(extra)}").Forget();

    public void RevokeGdprConsent()
    {
        // There is none to revoke.
    }

    public void TrackEvent(string eventName, params object?[] parameters) =>
        world.Events.Add("Analytics", eventName, string.Join(", ", parameters.Where(parameter => parameter is not (null or ""))));

    private async Task Initialize()
    {
        GameConfig = await world.Workers.Run(ReadSettings);
        IsInitialized = true;
    }

    private VexoKitGameConfig ReadSettings()
    {
        var file = world.DataFolder.PathTo("game_settings.json");
        if (!world.DataFolder.Exists || !File.Exists(file))
            return VexoKitGameConfig.Shipped(world);
        _source = file;
        try
        {
            return JsonConvert.DeserializeObject<VexoKitGameConfig>(File.ReadAllText(file)) ?? new VexoKitGameConfig();
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            world.Log.Error($"{file} cannot be read", error);
            return new VexoKitGameConfig();
        }
    }

    private static VexoKitLanguage LanguageOf(string code) => code.Split('-') switch
    {
        ["zh", "TW" or "HK" or "Hant", ..] => VexoKitLanguage.ChineseTraditional,
        ["zh", ..] => VexoKitLanguage.ChineseSimplified,
        ["ja", ..] => VexoKitLanguage.Japanese,
        ["ko", ..] => VexoKitLanguage.Korean,
        ["ru", ..] => VexoKitLanguage.Russian,
        ["es", ..] => VexoKitLanguage.Spanish,
        ["de", ..] => VexoKitLanguage.German,
        ["uk", ..] => VexoKitLanguage.Ukrainian,
        _ => VexoKitLanguage.English,
    };
}
