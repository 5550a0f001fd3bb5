using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>One product card of a shop section.</summary>
public sealed class ShopMeta
{
    public string TabId = "";
    public string SectionId = "";
    public string ProductId = "";
    public ShopLayoutType LayoutType;
    public ShopTag Tag;
    public ShopIconType IconType;
}
