/*
 * Rebuilds the main font's fallback list from the current language, once on creation and again
 * whenever Initialize is called. The component is found through the current world's scenes, so
 * there is no static reference to keep up to date.
 */
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;

namespace Zorvel.Framework.Startup;

/// <summary>Gives the main font the signs of the player's language.</summary>
public sealed class FontsComponent : Component
{
    /// <summary>That of the game that runs here.</summary>
    public static FontsComponent? Instance => World.Current.Scenes.Find<FontsComponent>();

    public required Font MainFontAsset { get; init; }
    public required Font OnlyCurrencyFontAsset { get; init; }
    public required Font ChineseFontAsset { get; init; }
    public required Font JapaneseFontAsset { get; init; }
    public required Font KoreanFontAsset { get; init; }
    public required Font RussianFontAsset { get; init; }
    public required Font DigitsForEnglish { get; init; }

    /// <summary>To be called again when the language has changed.</summary>
    public void Initialize()
    {
        var language = VexoKit.getCurrentLanguage();
        Log.App.Info("Current language: {0}", language);
        // Assigning a new list drops the font of the former language, so repeated calls do not
        // pile up entries. Korean, for example, gives KoreanFontAsset, then OnlyCurrencyFontAsset.
        MainFontAsset.Fallbacks = [FontOf(language), OnlyCurrencyFontAsset];
        foreach (var font in MainFontAsset.Fallbacks)
            Log.App.Info("Font asset: => {0}", font.Name);
    }

    protected override void OnCreate()
    {
        Node.KeepForever();
        Initialize();
    }

    /// <summary>
    /// Spanish shares the Russian asset, and a language without an arm here gets DigitsForEnglish,
    /// so the switch cannot throw.
    /// </summary>
    private Font FontOf(VexoKitLanguage language) => language switch
    {
        VexoKitLanguage.Russian or VexoKitLanguage.Spanish or VexoKitLanguage.Ukrainian => RussianFontAsset,
        VexoKitLanguage.Chinese or VexoKitLanguage.ChineseSimplified or VexoKitLanguage.ChineseTraditional => ChineseFontAsset,
        VexoKitLanguage.Japanese => JapaneseFontAsset,
        VexoKitLanguage.Korean => KoreanFontAsset,
        _ => DigitsForEnglish,
    };
}
