using Zorvel.Data;

namespace Zorvel.Balance;

/// <summary>Always takes the cheapest; of the weapons only the kind that it has fewest of.</summary>
public sealed class PlainBuyer : IBuyer
{
    public Offer? Choose(IReadOnlyList<Offer> affordable, IReadOnlyList<BlockData> tower)
    {
        var rarest = affordable.Where(static offer => offer.Kind == OfferKind.Weapon).MinBy(offer => Count(offer, tower));
        return affordable
            .Where(offer => offer.Kind != OfferKind.Weapon || offer == rarest)
            .MinBy(static offer => offer.Price);
    }

    private static int Count(Offer offer, IReadOnlyList<BlockData> tower) =>
        tower.Count(block => block.weaponData?.weaponType == offer.Weapon);
}
