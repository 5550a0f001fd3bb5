using Zorvel.Data;

namespace Zorvel.Balance;

/// <summary>Builds one tower and no other, and then betters whatever is cheapest.</summary>
/// <param name="plan">How far the weapon of each block reaches, from the bottom.</param>
public sealed class TowerBuyer(IReadOnlyList<WeaponDistanceType> plan) : IBuyer
{
    public Offer? Choose(IReadOnlyList<Offer> affordable, IReadOnlyList<BlockData> tower)
    {
        if (tower.FirstOrDefault(static block => block.weaponData == null) is { } bare)
            return affordable.FirstOrDefault(offer => offer.Kind == OfferKind.Weapon && offer.Place == bare.orderInTower && offer.Weapon.ToDistanceType() == plan[offer.Place]);
        return tower.Count < plan.Count
            ? affordable.FirstOrDefault(static offer => offer.Kind == OfferKind.Block)
            : affordable.Where(static offer => offer.Kind is OfferKind.WeaponStage or OfferKind.BlockLevel).MinBy(static offer => offer.Price);
    }
}
