/*
 * Turns the sheet of block levels into rows and answers questions of price and health from them.
 * The converter fills Data for one version. The getters share one lookup, Row, which needs at
 * least one row; HasRows tells whether there is one.
 */
using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Price and health of every block level.</summary>
public sealed class UpgradeBlocksConfig : INeedsRows
{
    public List<UpgradeBlockData> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;

    public int GetPrice(int level) => Row(level).Price;

    public float GetHP(int level) => Row(level).HP;

    public float GetHPCoef(int level) => Row(level).HpCoef;

    public float GetHPUpgradeCoef(int level) => Row(level).HpUpgradeCoef;

    /// <summary>
    /// The level must match exactly, else the first row answers: with rows 1 to 3, level 9 costs
    /// what row 1 says. An empty list throws.
    /// </summary>
    private UpgradeBlockData Row(int level) => Data.Find(row => row.Level == level) ?? Data[0];
}

/// <summary>Price and health of one block level.</summary>
public sealed class UpgradeBlockData
{
    public int Level;
    public int Price;
    public float HP;
    public float HpCoef;
    public float HpUpgradeCoef;
}

/// <summary>Reads price and health of the block levels.</summary>
public sealed class UpgradeBlocksConverter(ISheetSource sheets)
    : SheetConverter<UpgradeBlocksConfig>(sheets, "Upgrade blocks config", SheetConst.GAME_ID, "block-levels.csv", "574243243")
{
    /// <summary>
    /// The version picks columns, not a sheet: version 2 reads PRICE_2 and HP_2, while LEVEL is
    /// shared.
    /// </summary>
    protected override UpgradeBlocksConfig Convert(Sheet sheet, int version) => new()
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
