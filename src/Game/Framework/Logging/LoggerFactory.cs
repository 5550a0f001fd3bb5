/*
 * Hands out one LogCategory for each name. The first request makes it with the world's log and its
 * minimum level from LoggingConfig, or Verbose without one; later requests get the same object.
 */
using System.Collections.Concurrent;

namespace Zorvel.Framework.Logging;

/// <summary>The categories of a running game, one for each name.</summary>
public sealed class LoggerFactory(World world)
{
    private readonly ConcurrentDictionary<string, LogCategory> _loggers = new();

    public LogCategory CreateLogger(string categoryName) => _loggers.GetOrAdd(
        categoryName,
        static (name, log) => new LogCategory(name, log) { LogLevel = MinLogLevel(name) },
        world.Log);

    private static LogLevel MinLogLevel(string categoryName) =>
        LoggingConfig.Instance?.MinLogLevel(categoryName) ?? LogLevel.Verbose;
}
