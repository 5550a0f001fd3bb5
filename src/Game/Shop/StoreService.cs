namespace Zorvel.Shop;

public sealed class StoreService : IStoreService
{
    public Task<bool> Initialize(IReadOnlyList<ProductData> products) => Task.FromResult(false);
}
