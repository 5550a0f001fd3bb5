using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Backpack;
using Zorvel.Meta.Quests;
using Zorvel.Meta.Workshop;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Inventory;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Window;

namespace Zorvel.Balance;

/// <summary>What a player does between two battles on the pages beside the tower, as far as their tabs are open.</summary>
internal sealed class Errands(TrialGame game, Habits habits)
{
    /// <summary>What the portal has had of his gems, less what the backpack has had while it could grow.</summary>
    private long _portalsLead;

    private long Gems => game.Get<HardCurrencyService>().Amount;

    public void Run()
    {
        ClaimQuest();
        if (habits.HasFlag(Habits.Workshop) && game.IsOpen<WeaponLevelingPageDefinition>())
            RaiseWeapons();
        if (!game.IsOpen<InventoryPageDefinition>())
            return;
        GrowBackpack();
        if (!habits.HasFlag(Habits.Equipment))
            return;
        if (game.IsOpen<ShopPageDefinition>())
            RollPortal();
        Dress();
    }

    /// <summary>Gives him all evolutions of the weapons on sale, and slots as high as the number of the level.</summary>
    public void Spoil(int level)
    {
        var leveling = game.Get<WeaponLevelingService>();
        foreach (var type in game.Get<IWeaponLevelKitService>().ResolveKitIndependentOfOpen())
            leveling.SetGlobalWeaponLevel(type, leveling.GetMaxLevel(type));
        foreach (var piece in game.Get<PlayerStuffService>().GetAppliedStuffList())
            game.Get<SlotService>().UpgradeSlotToLevel(piece.stuffType, level);
    }

    private void ClaimQuest()
    {
        if (game.Find<DailyQuestPanel>() is { CanClaim: true } quest)
            quest.ClaimButton.Click();
    }

    /// <summary>Those that are on sale in this level; the weakest first, so that the gears are shared.</summary>
    private void RaiseWeapons()
    {
        var (kit, leveling) = (game.Get<IWeaponLevelKitService>().ResolveKitIndependentOfOpen(), game.Get<WeaponLevelingService>());
        while (kit.OrderBy(leveling.GetGlobalWeaponLevel).Any(type => game.Get<WorkshopService>().TryUpgrade(type) != null))
        {
        }
    }

    private void GrowBackpack()
    {
        var (backpack, before) = (game.Get<BackpackService>(), Gems);
        if (backpack.CanUpgrade())
            game.World.Scenes.Find<BackpackPopup>(includeInactive: true)!.UpgradeButton.Click();
        _portalsLead -= before - Gems;
        if (backpack.GetGemCost(next: true) == 0)
            _portalsLead = 0;
    }

    private void RollPortal()
    {
        var roller = game.World.Scenes.Active.Container!.Create<LootRoller>();
        for (var before = Gems; _portalsLead <= 0 && roller.Roll(new(PortalType.Items, LootBoxSizeType.Small, ForReward: false)) != null; before = Gems)
            _portalsLead += before - Gems;
    }

    private void Dress()
    {
        var (equipment, slots) = (game.Get<PlayerStuffService>(), game.Get<SlotService>());
        equipment.ApplyAllBest();
        if (equipment.HasStuffForSell())
            equipment.SellTrash();
        var kinds = equipment.GetAppliedStuffList().ConvertAll(static piece => piece.stuffType);
        while (kinds.Where(kind => slots.IsReadyToUpgrade(kind)).OrderBy(slots.GetLevel).ToList() is [var lowest, ..])
            slots.UpgradeSlotSingle(lowest);
    }
}
