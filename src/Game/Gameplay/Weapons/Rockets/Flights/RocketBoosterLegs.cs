namespace Zorvel.Gameplay.Weapons;

/// <summary>The timing of a booster's rocket. It rises and falls while it flies out, back and forward again.</summary>
public sealed record RocketBoosterLegs
{
    public (float Seconds, Easing Ease) Rise { get; init; } = (0.7f, Ease.InOutSine);

    public (float Seconds, Easing Ease) Fall { get; init; } = (0.6f, Ease.InQuad);

    public (float Seconds, Easing Ease) Out { get; init; } = (0.45f, Ease.OutSine);

    public (float Seconds, Easing Ease) Back { get; init; } = (0.45f, Ease.InOutSine);

    public (float Seconds, Easing Ease) Forward { get; init; } = (0.4f, Ease.InSine);
}
