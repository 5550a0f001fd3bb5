using Zorvel.Framework.Builds;

namespace Zorvel.Config.Overrides;

public sealed class ConfigurationService(World world, BuildEnvironmentConfig buildEnvironmentConfig) : IConfigurationService
{
    private readonly PrefsData _prefs = new(world);

    public async Task Show(bool isForce)
    {
        if (!buildEnvironmentConfig.ShowConfiguration && !isForce || ConfigurationComponent.Instance is not { } screen)
            return;
        var isWaiting = true;
        screen.OnClose += Finish;
        screen.OnAccept += Finish;
        screen.OnReset += Reset;
        screen.Initialize(_prefs.Data());
        screen.Show();
        await world.Waits.While(() => isWaiting && Exists(screen));
        screen.OnClose -= Finish;
        screen.OnAccept -= Finish;
        screen.OnReset -= Reset;

        void Finish() => isWaiting = false;

        void Reset()
        {
            _prefs.ResetConfiguration();
            screen.Initialize(_prefs.Data());
        }
    }
}

/// <summary>The screen on which developers override the configuration.</summary>
public interface IConfigurationService
{
    /// <summary>Completes when the screen is closed, at once if nobody asked for it.</summary>
    /// <param name="isForce">Shows it whatever the build says.</param>
    Task Show(bool isForce);
}
