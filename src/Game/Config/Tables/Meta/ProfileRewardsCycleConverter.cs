/*
 * Reads which of four rewards each pack of the cycle contains, then checks that the packs numbered
 * from 1 up to the number of rows each hold something.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads which rewards the profile levels give in turn.</summary>
public sealed class ProfileRewardsCycleConverter(ISheetSource sheets)
    : TableConverter<ProfileRewardsCycleConfig>(sheets, "Profile Rewards Cycle config")
{
    private const string DEVELOPMENT_SHEET = "1694551563";

    protected override async Task<ProfileRewardsCycleConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        var config = new ProfileRewardsCycleConfig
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
        // A pack counts as filled when at least one flag is set; a flag is set only by a 1, so a 2
        // reads as not contained.
        var filled = config.Data.Where(static pack => pack.ContainsDust || pack.ContainsKeys || pack.ContainsGems || pack.ContainsDraft);
        // Filled rows numbered 1, 2 and 4 give the range 1 to 3, so pack 3 is reported. The lower
        // bound of one makes a sheet without rows report pack 1.
        foreach (var number in Enumerable.Range(1, Math.Max(config.Data.Count, 1)).Except(filled.Select(static pack => pack.PackNumber)))
            sheet.Flaws.Tolerable(sheet.LastLine, 1, $"pack {number} holds nothing");
        return config;
    }
}
