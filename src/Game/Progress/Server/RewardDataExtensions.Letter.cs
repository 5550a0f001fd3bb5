/*
 * Turns what a letter carries into rewards that can be shown. ToRewardData looks at each entry
 * once: CurrencyOf maps currencies by name, a range check picks out weapons for WeaponOf, and
 * NoAds takes its length in hours from the shop configuration.
 */
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers;
using Zorvel.Services;
using Zorvel.Services.Rewards;

namespace Zorvel.Progress.Server;

public static partial class RewardDataExtensions
{
    /// <summary>What a letter from the server gave, to be shown. What cannot be shown is logged and left out.</summary>
    public static RewardData ToRewardData(this CollectablesData[] data, INoAdsPremiumService noAdsPremiumService)
    {
        var rewards = new RewardData();
        // NoAds assigns its time span without looking at the count, so repeating it does not add
        // up.
        foreach (var collectable in data)
        {
            var count = collectable.Count.ConvertLongToInt();
            if (CurrencyOf(collectable.Type) is { } currency)
                rewards.CurrencyRewards.Add(new CurrencyReward { CurrencyType = currency, Count = count });
            else if (collectable.Type is >= CollectableType.Saw and <= CollectableType.PlasmaGun)
                rewards.WeaponLevelingDetailsRewards.Add(new WeaponLevelingDetailsReward { weaponType = WeaponOf(collectable.Type), count = count });
            else if (collectable.Type == CollectableType.NoAds)
                rewards.NoAdsTimeSpan = TimeSpan.FromHours(noAdsPremiumService.GetDurationFromShopConfigInHours());
            else
                Log.Rewards.Error($"Unknown collectable type: {collectable.Type}");
        }
        return rewards;
    }

    /// <summary>
    /// Null means that the type is not a currency here, and sends ToRewardData on to its weapon
    /// check.
    /// </summary>
    private static CurrencyType? CurrencyOf(CollectableType type) => type switch
    {
        CollectableType.HardCurrency => CurrencyType.HardCurrency,
        CollectableType.BossKeys => CurrencyType.BossKey,
        CollectableType.EvolutionCurrency => CurrencyType.Evolution,
        CollectableType.Dust => CurrencyType.Dust,
        CollectableType.Gears => CurrencyType.Gears,
        CollectableType.AdsTickets => CurrencyType.AdsTickets,
        _ => null,
    };

    /// <summary>
    /// Keeps the distance from Saw: the type two places after Saw becomes the weapon two places
    /// after Saw. Both enums must therefore list their weapons in the same order, and the caller
    /// checks the range first.
    /// </summary>
    private static WeaponType WeaponOf(CollectableType type) => WeaponType.Saw + (type - CollectableType.Saw);
}
