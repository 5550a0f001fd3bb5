namespace Zorvel.Config;

/// <summary>The levels of the backpack.</summary>
public sealed class BackpackConfig
{
    public List<BackpackData> Data = [];
}
