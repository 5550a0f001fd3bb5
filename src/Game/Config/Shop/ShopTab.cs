namespace Zorvel.Config;

/// <summary>One tab of the shop window.</summary>
public sealed class ShopTab
{
    public string Id = "";
    public string LocalizationKey = "";
    public List<ShopSection> Sections = [];
}
