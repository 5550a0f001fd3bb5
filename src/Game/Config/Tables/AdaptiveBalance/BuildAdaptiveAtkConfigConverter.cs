/*
 * Makes one entry per weapon row, translating the name through the shared WeaponWords.All.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads how strong each weapon kind counts in a build.</summary>
public sealed class BuildAdaptiveAtkConfigConverter(ISheetSource sheets) : TableConverter<BuildAdaptiveAtkConfig>(sheets, "Build adaptive atk config")
{
    private const string DEVELOPMENT_SHEET = "343814563";

    /// <summary>
    /// Only the coefficient depends on the version: version 1 reads "StrongestWeaponCoef_1", so a
    /// new version needs a new column, not new rows.
    /// </summary>
    protected override async Task<BuildAdaptiveAtkConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new BuildAdaptiveAtkConfig
        {
            AtkData = sheet.Read(row => new BuildAdaptiveAtkData
            {
                WeaponType = row.Word("Weapon", WeaponWords.All),
                StrongestWeaponCoef = row.Float($"StrongestWeaponCoef_{version}"),
            }),
        };
    }
}
