using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Backpack;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Balance;

/// <summary>What a player takes along from level to level.</summary>
/// <param name="Rarity">Of what he wears, on average and from 1.</param>
/// <param name="Slots">Their level, on average.</param>
/// <param name="Workshop">The level of the weapons on sale, on average.</param>
/// <param name="Backpack">The coins that it carries.</param>
/// <param name="Portal">Its level.</param>
/// <param name="Profile">The player's own level.</param>
/// <param name="Quests">The day of the quests, and how many of its five are done.</param>
public sealed record Belongings(double Rarity, double Slots, double Workshop, int Backpack, int Portal, int Profile, (int Day, int Done) Quests)
{
    internal static Belongings Of(TrialGame game)
    {
        var worn = game.Get<PlayerStuffService>().GetAppliedStuffList();
        return new(
            worn.Average(static piece => piece.rarityIndex + 1),
            worn.Average(piece => game.Get<SlotService>().GetLevel(piece.stuffType)),
            game.Get<IWeaponLevelKitService>().ResolveKitIndependentOfOpen().Average(game.Get<WeaponLevelingService>().GetGlobalWeaponLevel),
            game.Get<BackpackService>().GetCapacity(next: false),
            game.Get<LootBoxProgressService>().ActualData.Level,
            game.Get<ICommonProgress>().Model.ProfileData.ProfileLevel,
            (game.Get<IDailyQuestProgress>().CurrentQuestDay, game.Get<IDailyQuestProgress>().CurrentQuestNumber));
    }

    public override string ToString() => $"rarity {Rarity:F1} slots {Slots:F0} workshop {Workshop:F0} backpack {Backpack} "
        + $"portal {Portal} profile {Profile} quest {Quests.Day}.{Quests.Done}";
}
