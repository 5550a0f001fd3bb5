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

/// <summary>How one weapon kind is shown; pictures are drawings by name.</summary>
public sealed record WeaponIcons(WeaponType WeaponType)
{
    public required string Preview { get; init; }

    public required string BuffWindow { get; init; }

    public required string Detail { get; init; }

    public required string DetailReward { get; init; }

    public required IReadOnlyList<string> LevelingTree { get; init; }

    /// <summary>Those of the tree, painted finer.</summary>
    public required IReadOnlyList<string> Portraits { get; init; }

    public required Color Color { get; init; }

    /// <summary>The key of the text.</summary>
    public required string Description { get; init; }
}

/// <summary>How designs of one equipment kind are shown; pictures are drawings by name.</summary>
public sealed record DesignIcons(string Small, string Medium);
