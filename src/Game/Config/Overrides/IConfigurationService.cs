namespace Zorvel.Config.Overrides;

/// <summary>The screen on which developers override the configuration.</summary>
public interface IConfigurationService
{
    /// <summary>Completes when the screen is closed, at once if nobody asked for it.</summary>
    /// <param name="isForce">Shows it whatever the build says.</param>
    Task Show(bool isForce);
}
