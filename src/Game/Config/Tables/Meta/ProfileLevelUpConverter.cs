/*
 * Reads the numbers from which the experience for each profile level is worked out. The rows are
 * checked for values that would spoil the thresholds before the same rows are turned into data.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the experience that each profile level takes.</summary>
public sealed class ProfileLevelUpConverter(ISheetSource sheets) : TableConverter<ProfileLevelUpCoefConfig>(sheets, "Profile Level Up Coef config")
{
    private const string DEVELOPMENT_SHEET = "1396006954";

    protected override async Task<ProfileLevelUpCoefConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        // The row checks below say nothing about a sheet without rows, so this case is reported
        // separately.
        if (sheet.Rows.Count == 0)
            sheet.Flaws.Fatal(1, 1, "no level has a row");
        foreach (var row in sheet.Rows)
            CheckThreshold(row);
        return new ProfileLevelUpCoefConfig
        {
            Data = sheet.Read(row => new ProfileLevelUpCoefData
            {
                Level = row.Int("Level"),
                Q_Step = row.Float("Q_Step"),
                T_Step = row.Float("T_step"),
                BaseValue = row.Int("BaseValue"),
                RoundCoef = row.Int("RoundCoef"),
            }),
        };
    }

    /// <summary>A threshold is never below the base value, which must not be rounded away.</summary>
    private static void CheckThreshold(SheetRow row)
    {
        // The three checks are independent, so one row can be reported more than once.
        if (row.Int("RoundCoef") < 1)
            row.Tolerable("RoundCoef", "RoundCoef must be at least 1");
        // A base value of 40 with a RoundCoef of 50 is reported, while 50 with 50 passes.
        if (row.Int("BaseValue") < row.Int("RoundCoef"))
            row.Tolerable("BaseValue", "a level would take no experience");
        // Either step can cause this report, but it points to the Q_Step column in both cases. The
        // header is spelled T_step, unlike the property T_Step.
        if (row.Float("Q_Step") <= 0 || row.Float("T_step") <= 0)
            row.Tolerable("Q_Step", "both steps must be above 0");
    }
}
