namespace Zorvel.Config.Tables;

/// <summary>Reads which rewards the profile levels give in turn.</summary>
public sealed class ProfileRewardsCycleConverter(ISheetSource sheets)
    : TableConverter<ProfileRewardsCycleConfig>(sheets, "Profile Rewards Cycle config")
{
    private const string DEVELOPMENT_SHEET = "1694551563";

    protected override async Task<ProfileRewardsCycleConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        return new ProfileRewardsCycleConfig
        {
            Data = sheet.Read(row => new ProfileRewardsCycleData
            {
                PackNumber = row.Int("PACK"),
                ContainsDust = row.Int("DUST") == 1,
                ContainsKeys = row.Int("KEYS") == 1,
                ContainsGems = row.Int("GEMS") == 1,
                ContainsDraft = row.Int("DRAFT") == 1,
            }),
        };
    }
}
