using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved purchases and offers.</summary>
public interface IShopProgress : IPersistent
{
    ShopModel Model { get; }
    bool IsStarterPackShowed(int level);
    void SetStarterPackShowed(int level);
}
