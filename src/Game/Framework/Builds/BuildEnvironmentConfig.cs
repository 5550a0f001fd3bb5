namespace Zorvel.Framework.Builds;

/// <summary>What kind of build this is.</summary>
public sealed class BuildEnvironmentConfig
{
    public static BuildEnvironmentConfig Instance =>
        World.Current.Resources.Need<BuildEnvironmentConfig>("Builds/BuildEnvironmentConfig");

    public BuildEnvironment BuildEnvironment { get; init; }

    /// <summary>Whether the developer configuration screen opens by itself at start-up.</summary>
    public bool ShowConfiguration { get; init; }

    public bool IsDevelopment => BuildEnvironment is BuildEnvironment.Development or BuildEnvironment.Prototype;

    public bool IsProduction => BuildEnvironment == BuildEnvironment.Production;

    public bool IsPrototype => BuildEnvironment == BuildEnvironment.Prototype;
}
