/*
 * Builds the content of a letter from rewards, with currencies first, then designs, then weapons.
 * The overloads of ToCollectableType are chosen by the enum passed in. Only the one for currencies
 * can answer null, which is why currencies go through ToCollectables while the other two are
 * mapped directly.
 */
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Rewards;
using Zorvel.Shop;

namespace Zorvel.Progress.Server;

public static partial class RewardDataExtensions
{
    /// <summary>The same rewards as a letter carries them. What has no place in a letter is logged and left out.</summary>
    public static CollectablesModel ToCollectableModel(this RewardData rewardData) => new()
    {
        CollectablesArray =
        [
            .. rewardData.CurrencyRewards.SelectMany(ToCollectables),
            .. rewardData.ItemDesignRewards.Select(reward =>
                new CollectablesData { Type = ToCollectableType(reward.StuffType), Count = reward.Count }),
            .. rewardData.WeaponLevelingDetailsRewards.Select(reward =>
                new CollectablesData { Type = ToCollectableType(reward.weaponType), Count = reward.count }),
        ],
    };

    /// <summary>
    /// Gives one entry or none, so that SelectMany can drop a currency without leaving a gap in the
    /// array.
    /// </summary>
    private static IEnumerable<CollectablesData> ToCollectables(CurrencyReward reward)
    {
        if (ToCollectableType(reward.CurrencyType) is { } type)
            yield return new CollectablesData { Type = type, Count = reward.Count };
        else
            Log.Rewards.Error($"A letter cannot carry {reward.CurrencyType}");
    }

    /// <summary>
    /// A currency without an arm here is logged by ToCollectables and left out of the letter.
    /// </summary>
    private static CollectableType? ToCollectableType(CurrencyType currency) => currency switch
    {
        CurrencyType.HardCurrency => CollectableType.HardCurrency,
        CurrencyType.BossKey => CollectableType.BossKeys,
        CurrencyType.Evolution => CollectableType.EvolutionCurrency,
        CurrencyType.Dust => CollectableType.Dust,
        CurrencyType.Gears => CollectableType.Gears,
        CurrencyType.Fuel => CollectableType.FuelCurrency,
        CurrencyType.AdsTickets => CollectableType.AdsTickets,
        _ => null,
    };

    /// <summary>
    /// Whatever is not named becomes TopClothes, so a new kind of stuff needs its own arm to be
    /// told apart.
    /// </summary>
    private static CollectableType ToCollectableType(PlayerStuffType stuff) => stuff switch
    {
        PlayerStuffType.Weapon => CollectableType.Weapon,
        PlayerStuffType.Booster => CollectableType.Booster,
        PlayerStuffType.BodyClothes => CollectableType.BodyClothes,
        _ => CollectableType.TopClothes,
    };

    /// <summary>
    /// None is mapped by name; other weapons keep their distance from Saw, so the one right after
    /// Saw becomes the type right after CollectableType.Saw. This holds only while both enums keep
    /// the same order.
    /// </summary>
    private static CollectableType ToCollectableType(WeaponType weapon) => weapon == WeaponType.None
        ? CollectableType.FlameThrower
        : CollectableType.Saw + (weapon - WeaponType.Saw);
}
