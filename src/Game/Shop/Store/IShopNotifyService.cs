using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>Whether something waits in the shop that is worth a badge.</summary>
public interface IShopNotifyService
{
    bool IsNotify();

    bool IsPortalNotify();

    bool IsFreeNotify(ShopType type);
}
