using Zorvel.Data;

namespace Zorvel.Services.Icons;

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
