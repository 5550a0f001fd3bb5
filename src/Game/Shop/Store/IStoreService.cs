using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

/// <summary>The store in which players pay with real money.</summary>
public interface IStoreService
{
    /// <summary>Whether the store can be used.</summary>
    Task<bool> Initialize(IReadOnlyList<ProductData> products);
}
