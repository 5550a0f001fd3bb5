namespace Zorvel.Content.Scenery;

/// <summary>Lets a thing swing about its joint, as something does that hangs in the wind.</summary>
/// <param name="degrees">How far to each side.</param>
/// <param name="seconds">The time of a whole swing.</param>
/// <param name="phase">Where in the swing it begins, from 0 to 1.</param>
public sealed class Swinging(float degrees, float seconds, float phase = 0) : Component, IUpdate
{
    public void Update()
    {
        var swing = (World.Clock.Time / seconds + phase) * MathF.Tau;
        // A slower second swing keeps it from looking like a clock.
        Node.LocalRotation = degrees * (0.75f * MathF.Sin(swing) + 0.25f * MathF.Sin(swing * 0.37f));
    }
}
