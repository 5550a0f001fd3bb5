using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Meta.Profile;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Shop.Portals;

/// <summary>Pays for a roll, makes it, and says what of it is shown.</summary>
public sealed class LootRoller(
    World world, PortalService portals, LootBoxService lootBoxes, PlayerStuffService equipment, IIconService icons,
    ILocalization localization, ProfileService profile, SellStuffService selling)
{
    public const int MAX_DISPLAYED_VIEWS = 20;

    private const string DetailsBack = "equipment/slots/slot-4";

    /// <summary>Nothing if the player cannot pay. All that it names is his already.</summary>
    public Haul? Roll(PortalRoll roll)
    {
        var data = roll.ForReward ? portals.GetTargetLootBoxData(roll.PortalType, roll.Size) : portals.PurchaseLootBox(roll.PortalType, roll.Size);
        if (data == null)
            return null;
        return data.Reward is WeaponDetailsRewardShop ? RollDetails(data.Rolls(roll.ForReward)) : RollStuff(data.Rolls(roll.ForReward));
    }

    private Haul RollStuff(int rolls)
    {
        var (fullBars, surplus) = (0, "");
        selling.OnSurplusSold += Tell;
        var shown = Loot.Pick(lootBoxes.RollStuff(rolls, () => fullBars++), MAX_DISPLAYED_VIEWS);
        selling.OnSurplusSold -= Tell;
        GiveExperience(fullBars);
        var best = shown.Count > 1 ? shown.Max(static piece => piece.rarityIndex) : -1;
        var rarestOwned = equipment.GetMaxRarity();
        return new([.. shown.Select(LootOf)], rolls - shown.Count, surplus);

        void Tell(int pieces, SaleResult sale) => surplus =
            localization.Localize(Localization.Shop.SURPLUS_SOLD, pieces, sale.Dust, sale.Designs.Values.Sum());

        Loot LootOf(PlayerStuffData piece) => new(world.Drawings[piece.Config!.iconPreview].Whole, piece.Rarity().back, Color.Hex(piece.Rarity().color))
        {
            IsBest = piece.rarityIndex == best && best > (int)ItemRarity.Great,
            IsRecord = piece.rarityIndex == best && best > (int)ItemRarity.Excellent && best >= rarestOwned,
            Caption = shown.Count == 1 ? localization.GetStuffLocalization(piece.stuffType, piece.Rarity().RarityType) : "",
            Large = shown.Count == 1 ? (Loot.LargeOf(piece.Config!.iconPreview), Loot.LargeOf(piece.Rarity().back)) : ("", ""),
        };
    }

    /// <summary>More than fit the window are shown as one heap for each weapon.</summary>
    private Haul RollDetails(int rolls)
    {
        var heaps = lootBoxes.RollWeaponDetails(rolls).Select(static reward => (Weapon: reward.weaponType, Count: reward.count));
        if (rolls > MAX_DISPLAYED_VIEWS)
            heaps = heaps.GroupBy(static heap => heap.Weapon, static (weapon, all) => (weapon, all.Sum(static heap => heap.Count)));
        return new([.. heaps.Select(heap => new Loot(icons.GetWeaponDetailsIconForReward(heap.Weapon), DetailsBack, new(0, 0, 1), heap.Count))], 0);
    }

    /// <summary>At the top level every roll fills the bar, so a thousand may count: only one number rises.</summary>
    private void GiveExperience(int fullBars)
    {
        if (fullBars > 1)
            profile.AddExp(PlaceType.Portal, (fullBars - 1) * profile.GetExpForPlace(PlaceType.Portal));
        if (fullBars > 0)
            profile.AddExpWithVisual(PlaceType.Portal).Forget();
    }

    /// <param name="More">How many were won beyond those.</param>
    /// <param name="Surplus">Says what became of the pieces for which the inventory had no room.</param>
    public sealed record Haul(IReadOnlyList<Loot> Shown, int More, string Surplus = "");
}

/// <summary>One thing that comes out of a portal, as it is to be shown.</summary>
/// <param name="Back">The drawing of its square.</param>
/// <param name="Count">Of details; none for a piece of equipment.</param>
public sealed record Loot(Sprite Picture, string Back, Color Color, int? Count = null)
{
    /// <summary>It is the rarest of its roll, and worth a frame.</summary>
    public bool IsBest { get; init; }

    /// <summary>The hero owns nothing rarer.</summary>
    public bool IsRecord { get; init; }

    /// <summary>Its rarity, for a piece that comes alone.</summary>
    public string Caption { get; init; } = "";

    /// <summary>The drawings that show it and its square when it comes alone, and large.</summary>
    public (string Picture, string Back) Large { get; init; } = ("", "");

    /// <summary>The finer drawing of a piece's icon, or of the square behind it.</summary>
    public static string LargeOf(string drawing) => $"equipment/loot/{Path.GetFileName(drawing)}";

    /// <summary>At most so many pieces of a roll: all in their order, or else the rarest.</summary>
    public static List<PlayerStuffData> Pick(List<PlayerStuffData> pieces, int most) =>
        pieces.Count <= most ? pieces : [.. pieces.OrderByDescending(static piece => piece.rarityIndex).Take(most)];
}

/// <summary>One opening of a portal, as the player has asked for it.</summary>
/// <param name="ForReward">A video or a ticket has paid for it.</param>
public readonly record struct PortalRoll(PortalType PortalType, LootBoxSizeType Size, bool ForReward);
