namespace Zorvel.Gameplay.Towers;

/// <summary>The saved blocks of one mode's tower.</summary>
public sealed class BlocksList
{
    public List<BlockData> list = [];
}
