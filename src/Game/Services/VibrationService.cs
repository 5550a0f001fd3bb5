/*
 * Turns three kinds of request into timed pulses on the device. Each public method starts Play and
 * returns without waiting for it, and Play reads Enabled once, before its first pulse.
 */
using Zorvel.Framework.Logging;

namespace Zorvel.Services;

/// <summary>Short pulses, on a device that can give them.</summary>
public interface IVibrationService
{
    bool Enabled { get; }

    void SetEnabled(bool value);

    void VibrateLight();

    void VibrateMedium();

    void VibrateDouble();
}

public sealed class VibrationService(World world) : IVibrationService
{
    private const int LightMilliseconds = 5;
    private const int MediumMilliseconds = 30;
    private const float SecondsBetweenPulses = 0.05f;

    public bool Enabled { get; private set; } = true;

    public void SetEnabled(bool value) => Enabled = value;

    public void VibrateLight() => Play("Play Light", LightMilliseconds).Forget();

    public void VibrateMedium() => Play("Play Medium", MediumMilliseconds).Forget();

    public void VibrateDouble() => Play("Play Double", LightMilliseconds, MediumMilliseconds).Forget();

    private async Task Play(string name, params int[] pulses)
    {
        if (!Enabled)
            return;
        foreach (var (number, milliseconds) in pulses.Index())
        {
            // The pause comes before each pulse but the first, so a double gives 5 ms, waits 0.05
            // s and gives 30 ms, with no wait at the end.
            if (number > 0)
                await world.Waits.Seconds(SecondsBetweenPulses);
            world.Device.Vibrate(milliseconds);
        }
        Log.Vibration.Info(name);
    }
}
