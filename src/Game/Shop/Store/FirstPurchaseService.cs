using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Shop.Store;

/// <summary>Remembers which products were bought before.</summary>
public sealed class FirstPurchaseService(IShopProgress shopProgress, IConfigService config)
{
    private List<FirstPurchaseData> Records => shopProgress.Model.FirstPurchaseData.Data;

    /// <summary>What its next purchase gives: twice its count, if that is the first of a pack that is doubled.</summary>
    public int NextCount(ShopData data) => IsX2(data) ? 2 * data.Count : data.Count;

    public void MarkAsPurchasedOnce(ShopData data)
    {
        Records.RemoveAll(record => record.ProductID == data.ProductId);
        Records.Add(new() { ProductID = data.ProductId, IsPurchasedOnce = true });
        shopProgress.SaveData(true);
    }

    private bool IsPurchasedOnce(ShopData data) => Records.Find(record => record.ProductID == data.ProductId)?.IsPurchasedOnce ?? false;

    private bool IsX2(ShopData data) =>
        data.Type is ShopType.GemsCurrency or ShopType.BossKeyCurrency
        && config.ShopMetaConfig.GetMeta(ShopTag.FirstPurchaseX2).Exists(meta => meta.ProductId == data.ProductId)
        && !IsPurchasedOnce(data);
}
