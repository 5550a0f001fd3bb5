using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Finds product cards and sections of the shop window.</summary>
public static class ShopMetaConfigExtensions
{
    /// <summary>The cards of all tabs in the order in which they are shown.</summary>
    public static List<ShopMeta> Meta(this ShopMetaConfig config) =>
        [.. config.AllSections().SelectMany(section => section.Data)];

    public static ShopMeta? GetMeta(this ShopMetaConfig config, string productId) =>
        config.Meta().Find(meta => meta.ProductId == productId);

    public static List<ShopMeta> GetMeta(this ShopMetaConfig config, ShopTag tag) =>
        config.Meta().FindAll(meta => meta.Tag == tag);

    public static List<ShopSection> AllSections(this ShopMetaConfig config) =>
        [.. config.Tabs.SelectMany(tab => tab.Sections)];
}
