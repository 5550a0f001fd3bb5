namespace Zorvel.Services.Vibration;

/// <summary>Short pulses, on a device that can give them.</summary>
public interface IVibrationService
{
    bool Enabled { get; }

    void SetEnabled(bool value);

    void VibrateLight();

    void VibrateMedium();

    void VibrateDouble();
}
