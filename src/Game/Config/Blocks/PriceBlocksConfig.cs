namespace Zorvel.Config;

/// <summary>Block prices by the number of blocks the tower already has.</summary>
public sealed class PriceBlocksConfig
{
    public List<PriceBlockData> Data = [];

    public int GetPrice(int level)
    {
        var blocks = Math.Max(level, 0);
        return (Data.Find(row => row.Level == blocks) ?? Data[0]).Price;
    }
}
