namespace Zorvel.Framework.Builds;

/// <summary>The kind of a build: it decides where configuration comes from and whether developer tools exist.</summary>
public enum BuildEnvironment
{
    None = 0,
    Development = 1,
    Production = 2,
    Prototype = 3,
}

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
