using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

public sealed class StoreService : IStoreService
{
    public Task<bool> Initialize(IReadOnlyList<ProductData> products) => Task.FromResult(false);
}
