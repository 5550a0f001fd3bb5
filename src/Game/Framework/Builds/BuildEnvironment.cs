namespace Zorvel.Framework.Builds;

/// <summary>The kind of a build: it decides where configuration comes from and whether developer tools exist.</summary>
public enum BuildEnvironment
{
    None = 0,
    Development = 1,
    Production = 2,
    Prototype = 3,
}
