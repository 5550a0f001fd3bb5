namespace Zorvel.Offers;

/// <summary>Binds what the offers of every mode share.</summary>
public sealed class OffersInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<ScopeTimers>();
        container.Bind<OfferPopups>();
    }
}
