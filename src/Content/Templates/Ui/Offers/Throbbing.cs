namespace Zorvel.Content.Templates;

/// <summary>Lets its node swell and shrink a little, also while the game stands still.</summary>
public sealed class Throbbing : Component, IUpdate
{
    private const float Seconds = 1.4f;
    private const float Swell = 0.045f;

    public void Update() => Node.Scaled(1 + Swell * MathF.Sin(World.Clock.RealTime / Seconds * MathF.Tau));
}
