using Zorvel.Data;

namespace Zorvel.Shop.Window;

/// <summary>The pictures of the wares, and the cards on which they stand.</summary>
public sealed class ShopIconConfig
{
    public required IReadOnlyDictionary<ShopIconType, Sprite> Icons { get; init; }

    public required IReadOnlyDictionary<ShopType, Sprite> Backgrounds { get; init; }

    public Sprite? ResolveIcon(ShopIconType type) => Icons.GetValueOrDefault(type);

    public Sprite? GetBackground(ShopType type) => Backgrounds.GetValueOrDefault(type);
}
