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
