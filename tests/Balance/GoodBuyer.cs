using Zorvel.Data;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Balance;

/// <summary>Knows what wins battles: arms every block before it betters anything, and takes what gives most for a coin.</summary>
public sealed class GoodBuyer : IBuyer
{
    public Offer? Choose(IReadOnlyList<Offer> affordable, IReadOnlyList<BlockData> tower) =>
        affordable.MaxBy(offer => Worth(offer, tower) / offer.Price);

    private static float Worth(Offer offer, IReadOnlyList<BlockData> tower) => offer.Kind switch
    {
        OfferKind.Weapon => 10 * Fitness(offer),
        OfferKind.Block => tower.Any(static block => block.weaponData == null) ? 0 : 8,
        OfferKind.WeaponStage => IsEvolution(offer, tower) ? 6 : 1.5f,
        OfferKind.Energy => 0.7f,
        _ => offer.Place == 0 ? 2 : 1,
    };

    /// <summary>Close weapons belong where the enemies stand, those that reach far above them.</summary>
    private static float Fitness(Offer offer) => (offer.Place, offer.Weapon.ToDistanceType()) switch
    {
        (0, WeaponDistanceType.close) => 1.5f,
        (0, _) => 1,
        (1, WeaponDistanceType.medium) => 1.3f,
        (_, WeaponDistanceType.far) => 1.2f,
        (_, WeaponDistanceType.medium) => 1.1f,
        _ => 0.1f,
    };

    private static bool IsEvolution(Offer offer, IReadOnlyList<BlockData> tower) =>
        BlocksProgressHandler.IsWeaponMaxStageReached(tower[offer.Place]);
}
