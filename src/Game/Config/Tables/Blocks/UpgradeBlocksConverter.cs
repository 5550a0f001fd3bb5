/*
 * Makes one entry per block level, joining its price, health and two health coefficients from a
 * single sheet.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads price and health of the block levels.</summary>
public sealed class UpgradeBlocksConverter(ISheetSource sheets) : TableConverter<UpgradeBlocksConfig>(sheets, "Upgrade blocks config")
{
    private const string DEVELOPMENT_SHEET = "574243243";

    /// <summary>
    /// "LEVEL" is common to all versions, the other columns end in the version: version 1 reads
    /// "PRICE_1", "HP_1", "HP_COEF_1" and "HP_UPGRADE_COEF_1".
    /// </summary>
    protected override async Task<UpgradeBlocksConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new UpgradeBlocksConfig
        {
            Data = sheet.Read(row => new UpgradeBlockData
            {
                Level = row.Int("LEVEL"),
                Price = row.Int($"PRICE_{version}"),
                HP = row.Float($"HP_{version}"),
                HpCoef = row.Float($"HP_COEF_{version}"),
                HpUpgradeCoef = row.Float($"HP_UPGRADE_COEF_{version}"),
            }),
        };
    }
}
