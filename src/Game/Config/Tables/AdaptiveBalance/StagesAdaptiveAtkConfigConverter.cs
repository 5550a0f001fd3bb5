/*
 * Makes one entry per stage row, which AdaptiveBalanceConfigConverter takes over as a part of the
 * whole.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the tower that the adaptive difficulty expects at each stage.</summary>
public sealed class StagesAdaptiveAtkConfigConverter(ISheetSource sheets)
    : TableConverter<StagesAdaptiveAtkConfig>(sheets, "Stages adaptive atk config")
{
    private const string DEVELOPMENT_SHEET = "1942286453";

    /// <summary>
    /// The stage comes from the plain column "Stages"; the other four carry the version, as in
    /// "BlocksCount_2". The block count is read as a fraction, the block level as a whole number.
    /// </summary>
    protected override async Task<StagesAdaptiveAtkConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new StagesAdaptiveAtkConfig
        {
            StagesAdaptiveAtkData = sheet.Read(row => new StagesAdaptiveAtkData
            {
                Stage = row.Int("Stages"),
                BlockCount = row.Float($"BlocksCount_{version}"),
                BlocksLevel = row.Int($"BlocksLevel_{version}"),
                TowerHpCoef = row.Float($"TowerHpCoef_{version}"),
                EvolutionNumber = row.Int($"EvolutionNumber_{version}"),
            }),
        };
    }
}
