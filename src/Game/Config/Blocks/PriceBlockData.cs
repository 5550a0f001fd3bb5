namespace Zorvel.Config;

/// <summary>The price of a block for a tower of Level blocks.</summary>
public sealed class PriceBlockData
{
    public int Level;
    public int Price;
}
