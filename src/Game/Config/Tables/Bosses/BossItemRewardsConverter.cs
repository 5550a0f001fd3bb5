using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the equipment of every boss's reward.</summary>
public sealed class BossItemRewardsConverter(ISheetSource sheets) : TableConverter<BossItemRewardsConfig>(sheets, "Boss Item Config")
{
    private const string FIRST_DEVELOPMENT_SHEET = "677561113";
    private const string SECOND_DEVELOPMENT_SHEET = "172217209";
    private const string THIRD_DEVELOPMENT_SHEET = "948478623";

    private static readonly (string Column, PlayerStuffType Stuff)[] Kinds =
    [
        ("TOP", PlayerStuffType.TopClothes),
        ("WEAPON", PlayerStuffType.Weapon),
        ("BODY", PlayerStuffType.BodyClothes),
        ("BOOSTER", PlayerStuffType.Booster),
    ];

    protected override async Task<BossItemRewardsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.BOSS_ID, version switch
        {
            2 => SECOND_DEVELOPMENT_SHEET,
            3 => THIRD_DEVELOPMENT_SHEET,
            _ => FIRST_DEVELOPMENT_SHEET,
        });
        return new BossItemRewardsConfig
        {
            Rewards = sheet.Read(row => new BossItemRewards
            {
                BossIndex = row.Int("BOSS_INDEX"),
                Reward = [.. ReadRewards(row)],
            }),
        };
    }

    private static IEnumerable<RewardBase> ReadRewards(SheetRow row)
    {
        foreach (var (column, stuff) in Kinds)
        {
            if (row.Numbers(column) is { } rarities)
                yield return new ItemReward { StuffRewards = [.. rarities.Select(rarity => Item(stuff, rarity))] };
        }

        if (row.Range("RANDOM") is { } range)
            yield return new ItemRewardRandomRange { ItemsRange = range };
    }

    private static StuffEditorData Item(PlayerStuffType stuff, int rarity) => new() { stuffType = stuff, rarityIndex = rarity };
}
