using Zorvel.Data;

namespace Zorvel.Services.Icons;

/// <summary>Which drawing shows what.</summary>
public sealed class IconsConfig
{
    /// <summary>In the order in which they are shown.</summary>
    public required IReadOnlyList<WeaponIcons> Weapons { get; init; }

    public required IReadOnlyDictionary<CurrencyType, string> Currencies { get; init; }

    public required IReadOnlyDictionary<BoosterType, string> Boosters { get; init; }

    public required IReadOnlyDictionary<PlayerStuffType, DesignIcons> Designs { get; init; }

    public required string TotalFreeze { get; init; }

    public required string NoAds { get; init; }

    /// <summary>The drawings that stand for rewards.</summary>
    public IEnumerable<string> Drawings =>
    [
        .. Weapons.Select(static icons => icons.DetailReward), .. Currencies.Values,
        .. Designs.Values.SelectMany(static icons => new[] { icons.Small, icons.Medium }), NoAds,
    ];
}
