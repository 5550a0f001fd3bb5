using System.Numerics;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Makes a shock wave look as high as it hits, but for what would lie under the road.</summary>
public sealed class ShockerBoosterViewComponent : Component
{
    public required Node TopTip { get; init; }

    public required Node BottomTip { get; init; }

    /// <summary>What holds the sprites and the trail.</summary>
    public required Node Middle { get; init; }

    public required TrailView Trail { get; init; }

    public required IReadOnlyList<SpriteView> ElectroRenderers { get; init; }

    public float MinHeight { get; init; } = -3;

    public void UpdateBoosterSize(BoxCollider box)
    {
        var bounds = box.Bounds;
        var (x, top, bottom) = (bounds.Center.X, bounds.Top, Math.Max(bounds.Bottom, MinHeight));
        Middle.Position = new Vector2(x, (top + bottom) / 2);
        TopTip.Position = new Vector2(x, top);
        BottomTip.Position = new Vector2(x, bottom);
        Trail.Width = top - bottom;
        for (var i = 0; i < ElectroRenderers.Count; i++)
        {
            var sprite = ElectroRenderers[i];
            sprite.Size = sprite.Size!.Value with { Y = (top - bottom) / sprite.Node.LocalScale.Y };
        }
    }
}
