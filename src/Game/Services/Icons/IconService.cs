/*
 * Turns a weapon, currency, booster or equipment kind into a picture, a colour or a text key by
 * looking it up in IconsConfig. The getters that return a sprite pick a drawing name from the
 * configuration and pass it to Picture, which looks it up in the world's drawings at each call and
 * keeps nothing. The portrait getter returns the bare name instead and leaves the drawings
 * untouched. Weapons are found through a dictionary built from the configured list, the other
 * kinds through the configuration's own dictionaries.
 */
using Zorvel.Data;

namespace Zorvel.Services.Icons;

/// <summary>The pictures, colours and descriptions of weapons, currencies, boosters and equipment designs.</summary>
public interface IIconService
{
    Sprite GetWeaponDetailIcon(WeaponType weaponType);

    Sprite GetWeaponDetailsIconForReward(WeaponType weaponType);

    Sprite GetCurrencyIconForReward(CurrencyType currencyType);

    Sprite GetBoosterPreview(BoosterType boosterType);

    Sprite GetWeaponPreview(WeaponType weaponType);

    Sprite GetWeaponPreviewForBuffWindow(WeaponType weaponType);

    Sprite GetDesignSmallIcon(PlayerStuffType playerStuffType);

    Sprite GetDesignQuestionIcon(PlayerStuffType playerStuffType);

    Sprite GetDesignMediumIcon(PlayerStuffType playerStuffType);

    Color GetWeaponUIColor(WeaponType weaponType);

    /// <summary>The key of the text.</summary>
    string GetWeaponDescription(WeaponType weaponType);

    Sprite GetTotalFreezeSprite();

    Sprite GetNoAdsIcon();

    /// <summary>An index past the end gives the last picture.</summary>
    Sprite GetWeaponLevelingTreeSpriteByIndex(WeaponType weaponType, int index);

    /// <summary>The name of the same picture painted finer, which nobody keeps loaded.</summary>
    string GetWeaponPortraitDrawing(WeaponType weaponType, int index);
}

public sealed class IconService(IconsConfig config, World world) : IIconService
{
    /// <summary>
    /// The configuration keeps weapons as a list because their order matters there; this index
    /// finds them by type. A type listed twice makes ToDictionary throw during construction, and a
    /// type that is not listed makes the getters throw at the lookup.
    /// </summary>
    private readonly Dictionary<WeaponType, WeaponIcons> _weapons = config.Weapons.ToDictionary(icons => icons.WeaponType);

    public Sprite GetWeaponDetailIcon(WeaponType weaponType) => Picture(_weapons[weaponType].Detail);

    public Sprite GetWeaponDetailsIconForReward(WeaponType weaponType) => Picture(_weapons[weaponType].DetailReward);

    public Sprite GetCurrencyIconForReward(CurrencyType currencyType) => Picture(config.Currencies[currencyType]);

    public Sprite GetBoosterPreview(BoosterType boosterType) => Picture(config.Boosters[boosterType]);

    public Sprite GetWeaponPreview(WeaponType weaponType) => Picture(_weapons[weaponType].Preview);

    public Sprite GetWeaponPreviewForBuffWindow(WeaponType weaponType) => Picture(_weapons[weaponType].BuffWindow);

    public Sprite GetDesignSmallIcon(PlayerStuffType playerStuffType) => Picture(config.Designs[playerStuffType].Small);

    /// <summary>
    /// The configuration holds no separate question drawing, so a change to the small icon shows
    /// here too.
    /// </summary>
    public Sprite GetDesignQuestionIcon(PlayerStuffType playerStuffType) => GetDesignSmallIcon(playerStuffType);

    public Sprite GetDesignMediumIcon(PlayerStuffType playerStuffType) => Picture(config.Designs[playerStuffType].Medium);

    public Color GetWeaponUIColor(WeaponType weaponType) => _weapons[weaponType].Color;

    public string GetWeaponDescription(WeaponType weaponType) => _weapons[weaponType].Description;

    public Sprite GetTotalFreezeSprite() => Picture(config.TotalFreeze);

    public Sprite GetNoAdsIcon() => Picture(config.NoAds);

    public Sprite GetWeaponLevelingTreeSpriteByIndex(WeaponType weaponType, int index) => Picture(AtMost(index, _weapons[weaponType].LevelingTree));

    /// <summary>
    /// The limit is the length of Portraits, not of LevelingTree, so both lists need the same
    /// length and order for one index to mean the same picture.
    /// </summary>
    public string GetWeaponPortraitDrawing(WeaponType weaponType, int index) => AtMost(index, _weapons[weaponType].Portraits);

    /// <summary>
    /// Limits the index only from above: with 3 drawings, index 5 becomes min(5, 2) = 2, the last
    /// one. The index must not be negative, and the list needs at least one drawing, since an empty
    /// one turns the limit into -1.
    /// </summary>
    private static string AtMost(int index, IReadOnlyList<string> drawings) => drawings[Math.Min(index, drawings.Count - 1)];

    private Sprite Picture(string drawing) => world.Drawings[drawing].Whole;
}
