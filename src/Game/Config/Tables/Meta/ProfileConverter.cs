namespace Zorvel.Config.Tables;

/// <summary>Reads profile experience, levels and their rewards.</summary>
public sealed class ProfileConverter(ISheetSource sheets) : TableConverter<ProfileConfig>(sheets)
{
    protected override async Task<ProfileConfig> Convert(int version)
    {
        var config = await Part(new ProfileParamConverter(Sheets), version);
        config.LevelExpConfig = await Part(new ProfileLevelExpConverter(Sheets), version);
        config.RewardsCycleConfig = await Part(new ProfileRewardsCycleConverter(Sheets), version);
        config.LevelUpCoefConfig = await Part(new ProfileLevelUpConverter(Sheets), version);
        config.RewardsConfig = await Part(new ProfileRewardsConverter(Sheets), version);
        return config;
    }
}
