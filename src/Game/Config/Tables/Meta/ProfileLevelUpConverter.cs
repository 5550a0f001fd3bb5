namespace Zorvel.Config.Tables;

/// <summary>Reads the experience that each profile level takes.</summary>
public sealed class ProfileLevelUpConverter(ISheetSource sheets) : TableConverter<ProfileLevelUpCoefConfig>(sheets, "Profile Level Up Coef config")
{
    private const string DEVELOPMENT_SHEET = "1396006954";

    protected override async Task<ProfileLevelUpCoefConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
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
}
