using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Battle;

/// <summary>A number that jumps out of a hurt enemy and fades. Critical ones are larger and fly farther.</summary>
public sealed class DamageNumberTemplate : Component, IUpdate
{
    private const float CriticalScale = 1.25f;
    private const float CriticalFactor = 1.5f;
    private const float HalfWidth = 0.6f;
    private const float PopSeconds = 0.14f;

    /// <summary>So many jumps are drawn, of which the freest is taken.</summary>
    private const int Draws = 10;

    /// <summary>Numbers keep clear of each other as they stand in so many seconds, when a new one is near the top of its jump.</summary>
    private const float SecondsAhead = 0.2f;

    private const float DigitWidth = 0.3f;
    private const float LineHeight = 0.42f;

    private Jump _jump;
    private float _scale;
    private float _time;

    public required Label Text { get; init; }

    public Color CriticalColor { get; init; } = Color.White;

    public Color DefaultColor { get; init; } = Color.White;

    /// <summary>What it will cover in a moment.</summary>
    public Bounds AreaAhead => AreaOn(_jump);

    /// <param name="taken">What other things will cover then.</param>
    public void Play(Vector2 position, float damage, bool isCritical, List<Bounds> taken)
    {
        Text.Text = NumbersConverter.Convert(damage);
        Text.Color = isCritical ? CriticalColor : DefaultColor;
        (_scale, _time) = (isCritical ? CriticalScale : 1, 0);
        _jump = FindFreestJump(position, isCritical ? CriticalFactor : 1, taken);
        Show();
        Node.SetActive(true);
        if (isCritical)
            Node.SiblingIndex = int.MaxValue;
    }

    /// <summary>Hundreds fly each second, too many for tweens.</summary>
    public void Update()
    {
        _time += World.Clock.Delta;
        if (_time < _jump.Seconds)
            Show();
        else
            Node.SetActive(false);
    }

    private Jump FindFreestJump(Vector2 position, float factor, List<Bounds> taken)
    {
        var (freest, leastCovered) = (default(Jump), float.MaxValue);
        for (var i = 0; i < Draws; i++)
        {
            var jump = DrawJump(position, factor);
            if (Covered(AreaOn(jump), taken) is var covered && covered < leastCovered)
                (freest, leastCovered) = (jump, covered);
        }
        return freest;
    }

    private Jump DrawJump(Vector2 position, float factor)
    {
        var random = World.LooksRandom;
        var way = new Vector2(random.Range(-0.3f, 1), 1);
        return new Jump(KeepInSight(position, way), way, random.Range(0.3f, 1) * factor, random.Range(0.4f, 0.6f) * factor);
    }

    private static float Covered(Bounds area, List<Bounds> taken)
    {
        var covered = 0f;
        foreach (var other in taken)
        {
            var shared = area.Intersect(other).Size;
            covered += shared.X * shared.Y;
        }
        return covered;
    }

    private Bounds AreaOn(Jump jump) =>
        Bounds.Around(jump.PlaceAt(_time + SecondsAhead), new Vector2(Text.Text.Length * DigitWidth, LineHeight) * _scale);

    private void Show()
    {
        Node.Position = _jump.PlaceAt(_time);
        Node.LocalScale = new Vector2(_scale * (1 + Ease.OutBack(Math.Min(_time / PopSeconds, 1))) / 2);
        Text.Alpha = 1 - Ease.OutQuad(Math.Max(2 * _time / _jump.Seconds - 1, 0));
    }

    /// <summary>Many walkers are first hit at the very edge of an upright picture.</summary>
    private Vector2 KeepInSight(Vector2 position, Vector2 way)
    {
        if (World.Cameras.Main is not { Seen: var view } || position.X > view.Right)
            return position;
        return position with { X = Math.Min(position.X, view.Right - HalfWidth - Math.Max(way.X, 0)) };
    }

    private readonly record struct Jump(Vector2 Start, Vector2 Way, float Power, float Seconds)
    {
        public Vector2 PlaceAt(float time)
        {
            var part = Math.Min(time / Seconds, 1);
            return Start + Way * part + new Vector2(0, 4 * Power * part * (1 - part));
        }
    }
}
