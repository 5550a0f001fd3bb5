using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Block prices by the number of blocks the tower already has.</summary>
public sealed class PriceBlocksConfig : INeedsRows
{
    public List<PriceBlockData> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;

    public int GetPrice(int level)
    {
        var blocks = Math.Max(level, 0);
        return (Data.Find(row => row.Level == blocks) ?? Data[0]).Price;
    }
}

/// <summary>The price of a block for a tower of Level blocks.</summary>
public sealed class PriceBlockData
{
    public int Level;
    public int Price;
}

/// <summary>Reads the prices of new blocks.</summary>
public sealed class PriceBlocksConverter(ISheetSource sheets)
    : SheetConverter<PriceBlocksConfig>(sheets, "Price blocks config", SheetConst.GAME_ID, "block-prices.csv", "1375169526")
{
    protected override PriceBlocksConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new PriceBlockData
        {
            Level = row.Int("LEVEL"),
            Price = row.Int($"PRICE_{version}"),
        }),
    };
}
