/*
 * Works out the terms of one jump from the config tables. For picks the gold row by level and the
 * entry by stage, and takes the price from the boss setting or from PriceOf. Rewards then turns
 * the stored amounts into a list without empty entries.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Meta.Checkpoint;

/// <summary>Where a jump leads, what it costs, and what it gives for the stages that it leaves out.</summary>
public sealed record CheckpointTerms(int StageIndex, bool IsToBoss, int FuelPrice, int Gold, int Energy)
{
    private const int PriceOfLaterStages = 1;

    public IReadOnlyList<CurrencyReward> Rewards =>
    [
        .. new CurrencyReward[] { new() { CurrencyType = CurrencyType.Coins, Count = Gold }, new() { CurrencyType = CurrencyType.Energy, Count = Energy } }
            .Where(static reward => reward.Count > 0),
    ];

    /// <param name="levelNumber">Counted from 1.</param>
    public static CheckpointTerms For(CheckpointConfig config, int levelNumber, int stageIndex, bool isToBoss)
    {
        var golds = AtOrLast(config.GoldPerLevels, levelNumber - 1)?.Golds ?? [];
        var price = isToBoss ? config.FuelForBossStage : PriceOf(config, stageIndex);
        // Energy grows with the index: stage index 3 at 5 per stage gives 15. Missing gold tables
        // give 0.
        return new(stageIndex, isToBoss, price, Math.Max(AtOrLast(golds, stageIndex), 0), stageIndex * config.EnergyForStage);
    }

    private static int PriceOf(CheckpointConfig config, int stageIndex) => stageIndex switch
    {
        0 or 1 => config.FuelForStage2,
        2 => config.FuelForStage3,
        3 => config.FuelForStage4,
        4 => config.FuelForStage5,
        _ => PriceOfLaterStages,
    };

    /// <summary>
    /// An index past the end takes the last item, so index 12 of 10 items reads item 9. An empty
    /// array gives index -1 and thus the default.
    /// </summary>
    private static T? AtOrLast<T>(T[] items, int index) => items.ElementAtOrDefault(Math.Min(index, items.Length - 1));
}
