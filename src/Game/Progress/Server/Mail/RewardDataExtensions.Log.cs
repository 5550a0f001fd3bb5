/*
 * Sums up a batch of rewards as one log entry. LogRewards supplies a count for each enum value,
 * Sums turns those into lines, and Section puts a heading above each group.
 */
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

public static partial class RewardDataExtensions
{
    /// <summary>Writes the sums of what several levels gave, counted from 0, to the log of a development build.</summary>
    public static void LogRewards(this RewardData rewardData, int startIndex, int endIndex)
    {
        if (!BuildEnvironmentConfig.Instance.IsDevelopment)
            return;
        // Levels are shown from 1, so indices 0 and 2 read "From 1 to 3". Player stuff is grouped
        // by type and rarity, and its sum is the number of entries in the group.
        Log.Rewards.Info(
            $"From {startIndex + 1} to {endIndex + 1}\n"
            + Section("Design", Sums<PlayerStuffType>(type => rewardData.ItemDesignRewards.Where(r => r.StuffType == type).Sum(r => r.Count)))
            + Section("Weapon", Sums<WeaponType>(type => rewardData.WeaponLevelingDetailsRewards.Where(r => r.weaponType == type).Sum(r => r.count)))
            + Section("Currency", Sums<CurrencyType>(type => rewardData.CurrencyRewards.Where(r => r.CurrencyType == type).Sum(r => r.Count)))
            + Section("Player stuff", rewardData.PlayerStuffDatas
                .GroupBy(stuff => (stuff.stuffType, stuff.rarityIndex))
                .Select(group => $"Type: {group.Key.stuffType}, Rarity: {group.Key.rarityIndex}, Sum: {group.Count()}")));
    }

    private static string Section(string heading, IEnumerable<string> lines) =>
        $"\n{heading} rewards =>\n{string.Join("\n", lines)}\n";

    /// <summary>
    /// Values with a sum of zero or less get no line. Counts of 2 and 3 for one type give a single
    /// line with 5.
    /// </summary>
    private static IEnumerable<string> Sums<T>(Func<T, int> sumOf) where T : struct, Enum =>
        Enum.GetValues<T>().Where(type => sumOf(type) > 0).Select(type => $"Type: {type}, Sum: {sumOf(type)}");
}
