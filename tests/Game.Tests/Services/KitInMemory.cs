/*
 * Replaces the publisher's kit with one that needs no setup: Initialize does nothing and the kit
 * reports itself ready from the start. Texts come back as their keys, premium is a plain switch,
 * and events are kept in call order for a test to read.
 */
using Zorvel.Services.Vexo;

namespace Zorvel.Tests.Services;

/// <summary>A publisher's kit whose settings are all empty records; it remembers the events.</summary>
public sealed class KitInMemory : IVKManager
{
    public KitInMemory()
    {
        // Fills the public string fields by reflection, so a setting added later also starts as an
        // empty JSON object that a parser can read. GameConfig already exists here, since property
        // initializers run before the constructor body.
        foreach (var field in typeof(VexoKitGameConfig).GetFields().Where(field => field.FieldType == typeof(string)))
            field.SetValue(GameConfig, "{}");
    }

    public List<(string Name, object?[] Parameters)> Tracked { get; } = [];

    public VexoKitGameConfig GameConfig { get; } = new();

    public bool IsInitialized => true;

    public bool IsPremium { get; private set; }

    public string BuildVersion => "";

    public VexoKitLanguage CurrentLanguage => VexoKitLanguage.English;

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

    /// <summary>Every text is its key.</summary>
    public bool HasLocalizedMessage(string key) => key != "";

    public string GetLocalizedString(string key, params string?[] values) => key;

    public void OpenSupportPage(string extra)
    {
    }

    public void TrackEvent(string eventName, params object?[] parameters) => Tracked.Add((eventName, parameters));
}
