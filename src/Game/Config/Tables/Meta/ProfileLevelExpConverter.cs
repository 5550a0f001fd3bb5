/*
 * Reads how much experience each place gives and reports the places that the sheet leaves out.
 * PlaceWords serves both steps: it turns the PLACE cell into a PlaceType while the rows are read,
 * and afterwards it is the list of places that must have a row.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the profile experience that each source gives.</summary>
public sealed class ProfileLevelExpConverter(ISheetSource sheets) : TableConverter<ProfileLevelExpConfig>(sheets, "Profile Level Exp config")
{
    private const string DEVELOPMENT_SHEET = "630483403";

    /// <summary>
    /// A word added here is accepted in the PLACE column and at the same time becomes required by
    /// the check in Convert.
    /// </summary>
    private static readonly Dictionary<string, PlaceType> PlaceWords = new()
    {
        ["BOSS"] = PlaceType.Boss,
        ["OFFER"] = PlaceType.Offer,
        ["PACK"] = PlaceType.Pack,
        ["DAILY"] = PlaceType.Daily,
        ["LEVEL"] = PlaceType.Level,
        ["EVO"] = PlaceType.Evo,
        ["WEAPON_LEVEL"] = PlaceType.WeaponLevel,
        ["PORTAL"] = PlaceType.Portal,
        ["STAGE_1"] = PlaceType.Stage_1,
        ["STAGE_2"] = PlaceType.Stage_2,
        ["STAGE_3"] = PlaceType.Stage_3,
        ["STAGE_4"] = PlaceType.Stage_4,
        ["STAGE_5"] = PlaceType.Stage_5,
        ["MIGRATION_EXP"] = PlaceType.MigrationExp,
        ["MIGRATION_REWARD"] = PlaceType.MigrationReward,
    };

    protected override async Task<ProfileLevelExpConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        var config = new ProfileLevelExpConfig
        {
            Data = sheet.Read(row => new ProfileLevelExpData
            {
                ExpCount = row.Int("EXP"),
                BaseCoef = row.Float("COEF"),
                PlaceType = row.Word("PLACE", PlaceWords, PlaceType.Boss),
            }),
        };
        // If only EVO is missing, the one report is "EVO has no row". A missing row has no line of
        // its own, so the report points to the sheet's last line. Only presence is checked: a
        // place with two rows passes.
        foreach (var (word, _) in PlaceWords.Where(place => !config.Data.Exists(row => row.PlaceType == place.Value)))
            sheet.Flaws.Tolerable(sheet.LastLine, 1, $"{word} has no row");
        return config;
    }
}
