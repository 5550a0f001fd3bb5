namespace Zorvel.Framework.Logging;

/// <summary>Which categories write what; one that is not listed writes everything, the first row of several counts.</summary>
public sealed class LoggingConfig
{
    public static LoggingConfig? Instance => World.Current.Resources.Load<LoggingConfig>("Logging/LoggingConfig");

    public List<LoggingData> Data { get; init; } = [];

    public LogLevel MinLogLevel(string categoryName) =>
        Data.Find(row => row.CategoryName == categoryName)?.LogLevel ?? LogLevel.Verbose;
}
