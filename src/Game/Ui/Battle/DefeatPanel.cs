using System.Numerics;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <summary>The light closes in on the fallen hero and goes out; the dark stays until the panel is hidden.</summary>
public sealed class DefeatPanel : BaseWindow, ILateUpdate
{
    private const float WideRadius = 1500;
    private const float NarrowRadius = 330;
    private const float ClosingPart = 0.75f;
    private const float OutSeconds = 0.2f;

    private Node? _hero;

    public required Spotlight Light { get; init; }

    /// <summary>How far above the hero's feet the middle of the light is.</summary>
    public required float Height { get; init; }

    /// <summary>After so many seconds all is dark.</summary>
    public void CloseInOn(Node hero, float seconds)
    {
        _hero = hero;
        Light.Radius = WideRadius;
        TurnDown(NarrowRadius, seconds * ClosingPart).Ease(Ease.OutSine).OnDone(
            () => TurnDown(0, OutSeconds).Ease(Ease.InQuad).After(seconds * (1 - ClosingPart) - OutSeconds));
        Follow();
        Show();
    }

    public void LateUpdate() => Follow();

    private void Follow()
    {
        if (Exists(_hero))
            Light.Node.Position = _hero.Position + new Vector2(0, Height);
    }

    private Tween TurnDown(float radius, float seconds) =>
        World.Tweens.To(Light, static light => light.Radius, static (light, value) => light.Radius = value, radius, seconds).LinkedTo(this);
}
