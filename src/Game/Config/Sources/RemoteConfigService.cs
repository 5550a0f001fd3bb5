using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>
/// Configuration as the publisher delivers it. In a development build, tables tried out and the developers' overrides
/// go first; they are looked up at every read.
/// </summary>
public sealed class RemoteConfigService(World world, IGoogleConfigService googleConfigService, BuildEnvironmentConfig build)
    : ConfigSource(world, () => VexoKit.gameConfig)
{
    public override bool DebugEnabled => VexoKit.gameConfig.debug_enabled != 0;

    public override T Read<T>() => (build.IsDevelopment ? googleConfigService.Find<T>() : null) ?? base.Read<T>();

    public override bool IsOn(string key, int value) =>
        build.IsDevelopment && World.Storage.GetText(key, PrefsList.None) is var text and not PrefsList.None
            ? text == PrefsList.True
            : base.IsOn(key, value);

    public override int Choice(string key, int value) =>
        build.IsDevelopment && World.Storage.GetInt(key, -1) is var choice and not -1 ? choice : value;
}
