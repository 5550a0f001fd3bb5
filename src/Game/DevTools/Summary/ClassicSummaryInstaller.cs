using Zorvel.Framework.Builds;

namespace Zorvel.DevTools;

/// <summary>Whether a mode records is decided when its scene is loaded.</summary>
public sealed class ClassicSummaryInstaller(IDebugSettings settings, BuildEnvironmentConfig buildEnvironmentConfig) : IInstaller
{
    public void InstallBindings(Container container)
    {
        if (buildEnvironmentConfig.IsDevelopment && settings.Get(DebugConst.BATTLE_SUMMARY_KEY, false))
            container.Bind<IClassicSummaryBuilder, ClassicSummaryBuilder>();
        else
            container.Bind<IClassicSummaryBuilder, ClassicSummaryBuilderEmpty>();
    }
}
