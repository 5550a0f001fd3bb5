using Zorvel.Data;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>The card of the evolution pack, in the shop and in the workshop.</summary>
public sealed class EvoPackOfferView : BaseOfferView
{
    [Inject] private readonly EvoPackService _pack = null!;

    public required EvoPackContents Contents { get; init; }

    public override ShopData? Data => _pack.IsActivated ? _pack.GetCurrentData().currentTargetShopData : null;

    protected override void Fill(ShopData product) => Contents.Show(product);
}
