using System.Numerics;

namespace Zorvel.Shop.Portals;

/// <summary>The portal as the player sees it: it whirls and blinks, and the harder it works the faster.</summary>
public sealed class PortalGate : UiComponent, IUpdate
{
    private const float IdleTurn = -50;
    private const float WildTurn = -900;
    private const float CalmingSeconds = 0.9f;

    private float _excitement;
    private float _wanted;
    private float _blink;

    public required Node Body { get; init; }

    public required Node Swirl { get; init; }

    public required Node Beacon { get; init; }

    /// <summary>Two chains that are lit by turns.</summary>
    public required IReadOnlyList<CanvasGroup> Lights { get; init; }

    /// <summary>Shines out of the swirl.</summary>
    public required Image Glow { get; init; }

    /// <summary>Works up until something comes out, and glows in a colour meanwhile.</summary>
    public void Charge(Color color) => (_wanted, Glow.Color) = (1, color.WithAlpha(Glow.Alpha));

    public void Calm() => _wanted = 0;

    /// <summary>Something has come out.</summary>
    public void Recoil(float strength)
    {
        Calm();
        Body.KillTweens(complete: true);
        Body.PunchScale(new Vector2(strength, -strength), 0.3f, vibrations: 2).InRealTime();
    }

    public void Update()
    {
        var delta = World.Clock.RealDelta;
        _excitement += Math.Clamp(_wanted - _excitement, -delta / CalmingSeconds, 2 * delta);
        _blink += delta * float.Lerp(1.6f, 12, _excitement);
        Swirl.LocalRotation = (Swirl.LocalRotation + float.Lerp(IdleTurn, WildTurn, _excitement) * delta) % 360;
        Body.LocalRotation = MathF.Sin(World.Clock.RealTime * 55) * 1.6f * _excitement * _wanted;
        Beacon.Scaled(1 + MathF.Abs(MathF.Sin(_blink * MathF.PI)) * (0.04f + 0.25f * _excitement));
        Glow.Alpha = 0.9f * _excitement;
        Glow.Node.Scaled(0.6f + 0.6f * _excitement);
        for (var chain = 0; chain < Lights.Count; chain++)
            Lights[chain].Alpha = (int)_blink % Lights.Count == chain ? 1 : 0.35f;
    }
}
