/*
 * Each property of Log passes its own name to Category, which asks the LoggerFactory shared by the
 * current world for the category of that name. The lookup is repeated at every access, so a
 * property follows whichever world is current. Without a world it yields a new category that has
 * no engine log, and its lines go nowhere.
 */
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Zorvel.Framework.Logging;

/// <summary>The categories through which the game writes its log: <c>Log.Config.Error("…")</c>. Without a running game nobody listens.</summary>
public static class Log
{
    public static LogCategory App => Category();
    public static LogCategory Engine => Category();
    public static LogCategory Editor => Category();
    public static LogCategory Rewards => Category();
    public static LogCategory Gameplay => Category();
    public static LogCategory Assets => Category();
    public static LogCategory Ads => Category();
    public static LogCategory Vibration => Category();
    public static LogCategory Audio => Category();
    public static LogCategory Shop => Category();
    public static LogCategory Network => Category();
    public static LogCategory Pool => Category();
    public static LogCategory Analytics => Category();
    public static LogCategory Tutorial => Category();
    public static LogCategory WeaponUpgrade => Category();
    public static LogCategory Config => Category();
    public static LogCategory PlayerStuff => Category();
    public static LogCategory Authorization => Category();
    public static LogCategory CloudSave => Category();
    public static LogCategory CloudLetter => Category();
    public static LogCategory LocalLetter => Category();
    public static LogCategory Progress => Category();
    public static LogCategory Server => Category();
    public static LogCategory Migration => Category();
    public static LogCategory BubbleBooster => Category();
    public static LogCategory Balance => Category();

    /// <summary>
    /// The compiler fills in the name of the calling property. Renaming a property therefore
    /// changes both the tag in its log lines and the name that is looked up in the logging
    /// configuration.
    /// </summary>
    private static LogCategory Category([CallerMemberName] string name = "") => World.CurrentOrNone is { } world
        ? world.Shared(static world => new LoggerFactory(world)).CreateLogger(name)
        : new LogCategory(name, null);
}

/// <summary>The categories of a running game, one for each name.</summary>
public sealed class LoggerFactory(World world)
{
    private readonly ConcurrentDictionary<string, LogCategory> _loggers = new();

    /// <summary>
    /// The configured level is read only when a category is made; later calls return the same
    /// object with the level it has by then. Threads that race for a new name all get the one that
    /// was stored.
    /// </summary>
    public LogCategory CreateLogger(string categoryName) => _loggers.GetOrAdd(
        categoryName,
        static (name, log) => new LogCategory(name, log) { LogLevel = MinLogLevel(name) },
        world.Log);

    /// <summary>
    /// Without a configuration everything from Verbose up is written.
    /// </summary>
    private static LogLevel MinLogLevel(string categoryName) =>
        LoggingConfig.Instance?.MinLogLevel(categoryName) ?? LogLevel.Verbose;
}
