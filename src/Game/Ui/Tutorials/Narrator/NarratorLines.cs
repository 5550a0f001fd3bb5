/*
 * Maps the states in which the narrator speaks to the localization keys of her lines;
 * NarrativeTutorialPanel looks the key up and has the result typed out.
 */
using Zorvel.Data;
using Keys = Zorvel.Services.Localization.NarrativeTutorial;

namespace Zorvel.Ui.Tutorials;

internal static class NarratorLines
{
    /// <summary>
    /// A state without an arm throws. TutorialState.None has none, so it must be sorted out before
    /// the call, as TutorialUIPanel does. A new state that she is to speak for needs its arm here.
    /// The names do not always mirror each other: BuyBlock gives BLOCK_BUY.
    /// </summary>
    public static string KeyOf(TutorialState state) => state switch
    {
        TutorialState.Welcome => Keys.WELCOME,
        TutorialState.Welcome2 => Keys.WELCOME2,
        TutorialState.Welcome3 => Keys.WELCOME3,
        TutorialState.BuyBlock => Keys.BLOCK_BUY,
        TutorialState.UpgradeEnergy => Keys.ENERGY_UPGRADE,
        TutorialState.WeaponBuy => Keys.WEAPON_BUY,
        TutorialState.EnemyTower => Keys.ENEMY_TOWER,
        TutorialState.Shotgun => Keys.SHOTGUN,
        TutorialState.BlocksDrag => Keys.BLOCKS_DRAG,
        TutorialState.DailyQuest => Keys.DAILY_QUEST,
        TutorialState.EvoWeapon => Keys.EVO_WEAPON,
        TutorialState.InventoryToolbarClick => Keys.INVENTORY_TOOLBAR_CLICK,
        TutorialState.InventoryItemClick => Keys.INVENTORY_ITEM_CLICK,
        TutorialState.InventorySell => Keys.INVENTORY_SELL,
        TutorialState.LvlWon => Keys.LVL_WON,
        TutorialState.BackpackToolbarClick => Keys.BACKPACK_TOOLBAR_CLICK,
        TutorialState.PortalClick => Keys.PORTAL_CLICK,
        TutorialState.BossPlayClick => Keys.BOSS_PLAY_CLICK,
        TutorialState.GlobalWeaponClick => Keys.GLOBAL_WEAPON_CLICK,
        TutorialState.GlobalWeaponClick2 => Keys.GLOBAL_WEAPON_CLICK2,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    };
}
