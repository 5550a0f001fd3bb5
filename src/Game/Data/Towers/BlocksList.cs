namespace Zorvel.Data;

/// <summary>The saved blocks of one mode's tower.</summary>
public sealed class BlocksList
{
    public List<BlockData> list = [];
}
