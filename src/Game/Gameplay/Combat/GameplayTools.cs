using Zorvel.Data;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Combat;

/// <summary>The formulas by which prices, strengths and rewards grow; beside them aiming and the choice of targets.</summary>
public static partial class GameplayTools
{
    private const int LevelsPerDifficulty = 10;

    /// <summary>Grows by a factor for each level.</summary>
    public static float DefaultFormula(float startValue, float upCoef, int lvl) =>
        lvl == 0 ? startValue : MathF.Pow(upCoef, lvl) * startValue;

    /// <summary>A weapon's attack at an upgrade stage.</summary>
    public static float CalculateWeaponAttack(float startPower, float coef, int stage)
    {
        for (; stage > 0; stage--)
            startPower *= coef;
        return startPower;
    }

    /// <summary>The coins for a weapon's next stage.</summary>
    public static int SoftPriceForOpenNextLevel(float startPrice, float priceCoef, int stage) =>
        (int)(startPrice * MathF.Pow(priceCoef, stage));

    /// <summary>Picks a place in a list with the chances that the list gives.</summary>
    public static int GetRandomWeightedIndex(IReadOnlyList<float> weights)
    {
        var sum = 0f;
        foreach (var weight in weights)
            sum += weight;
        for (var i = 0; i < weights.Count - 1; i++)
        {
            if (weights[i] > RandomExtensions.GetRandom(0, sum))
                return i;
            sum -= weights[i];
        }
        return Math.Max(weights.Count - 1, 0);
    }

    /// <summary>Rewards grow by a tenth with each level.</summary>
    public static int CalculateCountBybBalance(int count, int levelIndex) =>
        (int)Math.Round((double)((levelIndex / (float)LevelsPerDifficulty + 1) * count));

    /// <summary>Scales dust and designs; the rewards that come from the configuration stay as they are.</summary>
    public static void UpdateBalance(RewardData? rewardData, int levelIndex)
    {
        if (rewardData == null)
            return;
        rewardData.CurrencyRewards = [.. rewardData.CurrencyRewards.Select(reward =>
            reward.CurrencyType == CurrencyType.Dust
                ? new CurrencyReward { CurrencyType = CurrencyType.Dust, Count = CalculateCountBybBalance(reward.Count, levelIndex) }
                : reward)];
        rewardData.ItemDesignRewards = [.. rewardData.ItemDesignRewards.Select(reward =>
            new ItemDesignReward { StuffType = reward.StuffType, Count = CalculateCountBybBalance(reward.Count, levelIndex) })];
    }

    /// <summary>Level 23 of the difficulty "City" is "City 3.3".</summary>
    public static string CalculateDifficultView(int levelShowNumber, string difficulty) =>
        $"{difficulty} {levelShowNumber / LevelsPerDifficulty + 1}.{levelShowNumber % LevelsPerDifficulty}";
}
