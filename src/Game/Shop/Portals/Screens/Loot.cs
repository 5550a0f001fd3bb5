using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>One thing that comes out of a portal, as it is to be shown.</summary>
/// <param name="Back">The drawing of its square.</param>
/// <param name="Count">Of details; none for a piece of equipment.</param>
public sealed record Loot(Sprite Picture, string Back, Color Color, int? Count = null)
{
    /// <summary>It is the rarest of its roll, and worth a frame.</summary>
    public bool IsBest { get; init; }

    /// <summary>The hero owns nothing rarer.</summary>
    public bool IsRecord { get; init; }

    /// <summary>Its rarity, for a piece that comes alone.</summary>
    public string Caption { get; init; } = "";

    /// <summary>The drawings that show it and its square when it comes alone, and large.</summary>
    public (string Picture, string Back) Large { get; init; } = ("", "");

    /// <summary>The finer drawing of a piece's icon, or of the square behind it.</summary>
    public static string LargeOf(string drawing) => $"equipment/loot/{Path.GetFileName(drawing)}";

    /// <summary>At most so many pieces of a roll: all in their order, or else the rarest.</summary>
    public static List<PlayerStuffData> Pick(List<PlayerStuffData> pieces, int most) =>
        pieces.Count <= most ? pieces : [.. pieces.OrderByDescending(static piece => piece.rarityIndex).Take(most)];
}
