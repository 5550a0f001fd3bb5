using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Meta.Profile;

public sealed class ProfileConfigService(IConfigService configService) : IProfileConfigService
{
    public ProfileConfig GetProfileConfig() => configService.ProfileConfig;

    public int GetThreshold(int level)
    {
        var rows = GetProfileConfig().LevelUpCoefConfig.Data;
        var row = rows[Math.Clamp(level, 0, rows.Count - 1)];
        var exact = int.CreateSaturating((MathF.Pow(row.Q_Step, level - 1) + MathF.Pow(level - 1, row.T_Step)) * row.BaseValue);
        return Math.Max(exact - exact % Math.Max(row.RoundCoef, 1), 1);
    }

    public ProfileLevelExpData GetSource(PlaceType place) => GetProfileConfig().LevelExpConfig.Data.First(row => row.PlaceType == place);

    public float GetRewardAmount(CurrencyType kind, int level)
    {
        var row = GetProfileConfig().RewardsConfig.Data.First(row => row.CurrencyType == kind);
        return MathF.Pow(level, row.Coef) * row.BaseValue;
    }

    public IEnumerable<ProfileRewardsCycleData> GetPacks(int level)
    {
        var packs = GetProfileConfig().RewardsCycleConfig.Data;
        return packs.Where(pack => pack.PackNumber == (level - 1) % packs.Count + 1);
    }
}
