using Zorvel.DevTools;
using Zorvel.Framework.Builds;

namespace Zorvel.Application;

/// <summary>Brings the developers' console into builds that are not for players.</summary>
public sealed class DebugConsoleComponent : Component
{
    public required BuildEnvironmentConfig BuildEnvironmentConfig { get; init; }

    public required Template Console { get; init; }

    public void Initialize()
    {
        if (BuildEnvironmentConfig.IsProduction)
            return;
        var settings = new DebugSettings(World);
        var isOn = settings.Get(DebugConst.CONSOLE_KEY, true);
        settings.Save(isOn, DebugConst.CONSOLE_KEY);
        if (isOn)
            World.Scenes.Spawn(Console);
    }
}
