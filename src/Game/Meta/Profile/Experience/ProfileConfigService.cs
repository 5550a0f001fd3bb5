using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>What the designers' tables make of a profile level. Amounts stop at the largest whole number.</summary>
public sealed class ProfileConfigService(IConfigService configService)
{
    public ProfileConfig GetProfileConfig() => configService.ProfileConfig;

    /// <summary>At least 1.</summary>
    public int GetThreshold(int level)
    {
        var rows = GetProfileConfig().LevelUpCoefConfig.Data;
        var row = rows[Math.Clamp(level, 0, rows.Count - 1)];
        var exact = int.CreateSaturating((MathF.Pow(row.Q_Step, level - 1) + MathF.Pow(level - 1, row.T_Step)) * row.BaseValue);
        return Math.Max(exact - exact % Math.Max(row.RoundCoef, 1), 1);
    }

    public ProfileLevelExpData GetSource(PlaceType place) => GetProfileConfig().LevelExpConfig.Data.First(row => row.PlaceType == place);

    /// <summary>Not rounded yet.</summary>
    /// <param name="kind"><see cref="CurrencyType.GunDetails"/> stands for designs.</param>
    public float GetRewardAmount(CurrencyType kind, int level)
    {
        var row = GetProfileConfig().RewardsConfig.Data.First(row => row.CurrencyType == kind);
        return MathF.Pow(level, row.Coef) * row.BaseValue;
    }

    /// <summary>The packs come round again and again.</summary>
    public IEnumerable<ProfileRewardsCycleData> GetPacks(int level)
    {
        var packs = GetProfileConfig().RewardsCycleConfig.Data;
        return packs.Where(pack => pack.PackNumber == (level - 1) % packs.Count + 1);
    }
}
