namespace Zorvel.Config;

/// <summary>One section of a shop tab.</summary>
public sealed class ShopSection
{
    public string Id = "";
    public string LocalizationKey = "";
    public List<ShopMeta> Data = [];
}
