namespace Zorvel.Config.Tables;

/// <summary>Reads the gems given for a won level.</summary>
public sealed class RewardLevelConverter(ISheetSource sheets) : TableConverter<RewardLevelConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "28808061";

    protected override async Task<RewardLevelConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.LEVEL_ID, DEVELOPMENT_SHEET);
        Report("Reward level config", version);
        return sheet.Parameters(new RewardLevelConfig(), version);
    }
}
