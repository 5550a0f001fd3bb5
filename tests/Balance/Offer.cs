using Zorvel.Data;

namespace Zorvel.Balance;

/// <summary>Something on sale on the home screen.</summary>
/// <param name="Place">The block that it is for, counted from the bottom.</param>
/// <param name="Weapon">The kind to buy or to better; none for what concerns the block itself.</param>
public sealed record Offer(OfferKind Kind, int Price, int Place, WeaponType Weapon = WeaponType.None)
{
    public override string ToString() => Kind switch
    {
        OfferKind.Block => "block",
        OfferKind.BlockLevel => "wall",
        OfferKind.Energy => "energy",
        OfferKind.Weapon => $"{Weapon}",
        _ => $"{Weapon}+",
    };
}
