using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The picture of the ice around an enemy.</summary>
internal static class IceBlock
{
    /// <summary>Before all parts of the figure.</summary>
    private const int Order = 200;

    /// <summary>How far it lies in the road, and stands off the body at least.</summary>
    private const float Rim = 0.1f;

    /// <summary>What reaches further from the body, such as a rope or a lance, sticks out.</summary>
    private const float WidestRim = 0.5f;

    /// <summary>The corners of the drawing need so much.</summary>
    private const float Smallest = 1.4f;

    private const float SecondsToGrow = 0.16f;

    public static Node PutAround(Healthable enemy, Sprite sprite)
    {
        var (low, high) = Outline(enemy);
        var size = Vector2.Max(high - low, new Vector2(Smallest));
        var ice = enemy.World.Scenes.Spawn("TotalFreezeEffect", FrontOf(enemy));
        ice.Add(new SpriteView { Sprite = sprite, Size = size, Order = Order, Mask = MaskMode.Outside });
        (ice.Position, ice.Rotation) = (new Vector2((low.X + high.X) / 2, low.Y + size.Y / 2), 0);
        var scale = ice.LocalScale;
        ice.LocalScale = scale / 2;
        ice.TweenScale(scale, SecondsToGrow).Ease(Ease.OutBack);
        return ice;
    }

    /// <summary>The corners of the figure in the pose that it has now.</summary>
    private static (Vector2 Low, Vector2 High) Outline(Healthable enemy)
    {
        var body = enemy.DamageColliderComponent.DamageCollider!.Bounds;
        var (low, high) = (body.Center - body.Extents, body.Center + body.Extents);
        var (lowest, highest) = (low - new Vector2(WidestRim, 0), high + new Vector2(WidestRim));
        foreach (var part in enemy.HealthView.Content?.GetAllInChildren<SpriteView>() ?? [])
        {
            var bounds = part.Bounds;
            (low, high) = (Vector2.Min(low, bounds.Center - bounds.Extents), Vector2.Max(high, bounds.Center + bounds.Extents));
        }
        return (Vector2.Max(low, lowest) - new Vector2(Rim), Vector2.Min(high, highest) + new Vector2(Rim));
    }

    /// <summary>Among the parts of the figure, whose masks show what sticks out. A wide enemy is drawn in two, before and behind the tower.</summary>
    private static Node FrontOf(Healthable enemy) =>
        enemy.Node.GetInChildren<ElephantSpecialState>() is { } wide && (wide.FrontSortingGroup ?? wide.BackSortingGroup) is { } group
            ? group.Node
            : enemy.Node.GetInChildren<MaskSpriteSetter>()?.Node ?? enemy.Node;
}
