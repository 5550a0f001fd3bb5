namespace Zorvel.Config;

/// <summary>The layout of the shop window.</summary>
public sealed class ShopMetaConfig
{
    public List<ShopTab> Tabs = [];
}
