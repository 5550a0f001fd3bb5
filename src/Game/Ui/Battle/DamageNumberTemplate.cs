using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Battle;

/// <summary>A number that jumps out of a hurt enemy and fades. Critical ones are larger and fly farther.</summary>
public sealed class DamageNumberTemplate : Component
{
    private const float CriticalScale = 1.25f;
    private const float CriticalFactor = 1.5f;
    private const float HalfWidth = 0.6f;
    private const float PopSeconds = 0.14f;

    public required Label Text { get; init; }

    public Color CriticalColor { get; init; } = Color.White;

    public Color DefaultColor { get; init; } = Color.White;

    public void Play(Vector2 position, float damage, bool isCritical)
    {
        var factor = isCritical ? CriticalFactor : 1;
        var random = World.LooksRandom;
        var jumpPower = random.Range(0.3f, 1) * factor;
        var duration = random.Range(0.4f, 0.6f) * factor;
        var way = new Vector2(random.Range(-0.3f, 1), 1);

        Text.Text = NumbersConverter.Convert(damage);
        Text.Color = isCritical ? CriticalColor : DefaultColor;
        position = KeepInSight(position, way);
        Node.Position = position;
        var scale = isCritical ? CriticalScale : 1;
        Node.LocalScale = new Vector2(scale * 0.5f);
        Node.TweenScale(scale, PopSeconds).Ease(Ease.OutBack);
        Node.SetActive(true);
        if (isCritical)
            Node.SiblingIndex = int.MaxValue;
        Node.Jump(position + way, jumpPower, 1, duration).OnDone(() => Node.SetActive(false));
        Text.TweenAlpha(0, duration / 2).After(duration / 2);
    }

    /// <summary>Many walkers are first hit at the very edge of the picture.</summary>
    private Vector2 KeepInSight(Vector2 position, Vector2 way)
    {
        if (World.Cameras.Main is not { View: var view } || position.X > view.Right)
            return position;
        return position with { X = Math.Min(position.X, view.Right - HalfWidth - Math.Max(way.X, 0)) };
    }
}
