using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Battle;

/// <summary>A number that jumps out of a hurt enemy and fades. Critical ones are larger and fly farther.</summary>
public sealed class DamageNumberTemplate : Component
{
    private const float CriticalScale = 1.25f;
    private const float CriticalFactor = 1.5f;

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
        Node.Position = position;
        Node.LocalScale = new Vector2(isCritical ? CriticalScale : 1);
        Node.SetActive(true);
        if (isCritical)
            Node.SiblingIndex = int.MaxValue;
        Node.Jump(position + way, jumpPower, 1, duration).OnDone(() => Node.SetActive(false));
        Text.TweenAlpha(0, duration / 2).After(duration / 2);
    }
}
