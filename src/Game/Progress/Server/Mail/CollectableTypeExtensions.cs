using Zorvel.Data;

namespace Zorvel.Progress.Server;

/// <summary>What the kinds of collectable stand for, and which of them carries a thing.</summary>
public static class CollectableTypeExtensions
{
    private static readonly Dictionary<CollectableType, CurrencyType> Currencies = new()
    {
        [CollectableType.HardCurrency] = CurrencyType.HardCurrency,
        [CollectableType.BossKeys] = CurrencyType.BossKey,
        [CollectableType.EvolutionCurrency] = CurrencyType.Evolution,
        [CollectableType.Dust] = CurrencyType.Dust,
        [CollectableType.Gears] = CurrencyType.Gears,
        [CollectableType.FuelCurrency] = CurrencyType.Fuel,
        [CollectableType.AdsTickets] = CurrencyType.AdsTickets,
    };

    private static readonly Dictionary<CurrencyType, CollectableType> Carriers =
        Currencies.ToDictionary(pair => pair.Value, pair => pair.Key);

    public static CurrencyType? AsCurrency(this CollectableType type) =>
        Currencies.TryGetValue(type, out var currency) ? currency : null;

    /// <summary>The kind of equipment whose designs it is.</summary>
    public static PlayerStuffType? AsDesign(this CollectableType type) =>
        type is >= CollectableType.Weapon and <= CollectableType.BodyClothes
            ? PlayerStuffType.Weapon + (type - CollectableType.Weapon)
            : null;

    /// <summary>The weapon whose details it is.</summary>
    public static WeaponType? AsWeapon(this CollectableType type) =>
        type is >= CollectableType.Saw and <= CollectableType.PlasmaGun
            ? WeaponType.Saw + (type - CollectableType.Saw)
            : null;

    /// <summary>None for a currency that no letter can carry.</summary>
    public static CollectableType? ToCollectableType(this CurrencyType currency) =>
        Carriers.TryGetValue(currency, out var type) ? type : null;

    public static CollectableType ToCollectableType(this PlayerStuffType stuff) =>
        stuff == PlayerStuffType.Random ? CollectableType.TopClothes : CollectableType.Weapon + (stuff - PlayerStuffType.Weapon);

    public static CollectableType ToCollectableType(this WeaponType weapon) =>
        weapon == WeaponType.None ? CollectableType.FlameThrower : CollectableType.Saw + (weapon - WeaponType.Saw);
}
