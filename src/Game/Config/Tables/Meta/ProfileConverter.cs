/*
 * Assembles the profile record from five sheets: the single values come first and create the
 * config, then four converters each fill one nested part.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads profile experience, levels and their rewards.</summary>
public sealed class ProfileConverter(ISheetSource sheets) : TableConverter<ProfileConfig>(sheets)
{
    private const string PARAMS_SHEET = "661043887";

    protected override async Task<ProfileConfig> Convert(int version)
    {
        var config = (await Read(SheetConst.FEATURES_ID, PARAMS_SHEET)).Parameters(new ProfileConfig(), version);
        // Each part gets the same version and is awaited before the next begins, so a part that
        // throws leaves the later ones unread.
        config.LevelExpConfig = await Part(new ProfileLevelExpConverter(Sheets), version);
        config.RewardsCycleConfig = await Part(new ProfileRewardsCycleConverter(Sheets), version);
        config.LevelUpCoefConfig = await Part(new ProfileLevelUpConverter(Sheets), version);
        config.RewardsConfig = await Part(new ProfileRewardsConverter(Sheets), version);
        return config;
    }
}
