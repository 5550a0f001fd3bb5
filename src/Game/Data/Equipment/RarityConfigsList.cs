namespace Zorvel.Data;

/// <summary>The rarities of one equipment kind in rising order.</summary>
public sealed class RarityConfigsList
{
    public List<RarityConfig> configs = [];

    public RarityConfig GetConfig(int index) => configs[Math.Clamp(index, 0, configs.Count - 1)];
}
