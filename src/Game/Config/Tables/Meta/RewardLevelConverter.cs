/*
 * Fills a new RewardLevelConfig from the parameters of one level sheet, passing the version on to
 * Parameters; ConfigTable.All names the same sheet for this record.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the gems given for a won level.</summary>
public sealed class RewardLevelConverter(ISheetSource sheets) : TableConverter<RewardLevelConfig>(sheets, "Reward level config")
{
    private const string DEVELOPMENT_SHEET = "28808061";

    protected override async Task<RewardLevelConfig> Convert(int version) =>
        (await Read(SheetConst.LEVEL_ID, DEVELOPMENT_SHEET)).Parameters(new RewardLevelConfig(), version);
}
