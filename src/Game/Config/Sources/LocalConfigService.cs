using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>The configuration of prototype builds: from a text that they carry, without sign-in, mail, cloud and experience.</summary>
public sealed class LocalConfigService(World world)
    : ConfigSource(new ConfigTexts(world, () => LocalConfigProvider.Instance.GameSettings ?? new VexoKitGameConfig()), null)
{
    public override bool DebugEnabled => true;
    public override bool AuthorizationEnabled => false;
    public override bool LetterEnabled => false;
    public override bool StorageEnabled => false;
    public override bool ExpEnabled => false;

    public override AppConfig AppConfig { get; } = new()
    {
        MinSupportedVersion = "1.0.0", SoftUpdateVersions = ["1.0.0"], AppUpdateGemsReward = 100,
    };
}
