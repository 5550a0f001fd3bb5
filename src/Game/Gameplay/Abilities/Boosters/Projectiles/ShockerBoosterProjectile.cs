using System.Numerics;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>A wave that runs down the road and grows on its way, through everything. Its attack area is a box.</summary>
public sealed class ShockerBoosterProjectile : BoosterProjectile
{
    public required float ScaleDuration { get; init; }

    public float FinalScaleValue { get; init; } = 4;

    /// <summary>From the tower.</summary>
    public float FlyDistance { get; init; } = 9;

    public required ShockerBoosterViewComponent ViewComponent { get; init; }

    /// <param name="randomFactor">Stretches its times. A slow wave is gone before it has come all the way.</param>
    public void Fly(Node tower, float randomFactor)
    {
        var box = (BoxCollider)AttackArea;
        ViewComponent.UpdateBoosterSize(box);
        Node.TweenXOffsetFrom(tower, FlyDistance, TimeToDestroy * randomFactor).Ease(Ease.Linear).OnDone(ForceDestroy);
        World.Tweens
            .To(box, static box => box.Size.Y, static (box, height) => box.Size = box.Size with { Y = height },
                box.Size.Y * FinalScaleValue, ScaleDuration * randomFactor)
            .Ease(Ease.OutSine)
            .LinkedTo(this)
            .OnUpdate(() => ViewComponent.UpdateBoosterSize(box));
    }
}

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
