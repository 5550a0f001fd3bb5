/*
 * Asks the icon service for the picture of each currency, booster, kind of equipment and weapon.
 * Most results are not looked at: the test relies on a lookup that throws when a picture is
 * missing.
 */
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Services.Icons;

namespace Zorvel.Content.Tests.Ui;

public class GameIconTests
{
    [Fact]
    public void Everything_that_is_won_or_used_has_a_picture()
    {
        using var world = new World(new WorldOptions { Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache });
        var icons = new IconService(GameIcons.Config, world);

        // None and Free are left out, as no picture is asked of them.
        foreach (var type in Enum.GetValues<CurrencyType>().Except([CurrencyType.None, CurrencyType.Free]))
            icons.GetCurrencyIconForReward(type);
        foreach (var type in Enum.GetValues<BoosterType>().Except([BoosterType.None]))
            icons.GetBoosterPreview(type);
        foreach (var type in Enum.GetValues<PlayerStuffType>())
            icons.GetDesignMediumIcon(type);
        foreach (var type in WeaponTypes.All)
        {
            icons.GetWeaponPreview(type);
            // Index 5 must give the very same sprite as index 4.
            Assert.Same(icons.GetWeaponLevelingTreeSpriteByIndex(type, 4), icons.GetWeaponLevelingTreeSpriteByIndex(type, 5));
        }
        icons.GetTotalFreezeSprite();
        icons.GetNoAdsIcon();
    }
}
