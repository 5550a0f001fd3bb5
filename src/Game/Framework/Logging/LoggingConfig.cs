namespace Zorvel.Framework.Logging;

/// <summary>Which categories write what; of several rows for one category the first counts.</summary>
public sealed class LoggingConfig
{
    public static LoggingConfig? Instance => World.Current.Resources.Load<LoggingConfig>("Logging/LoggingConfig");

    public List<LoggingData> Data { get; init; } = [];

    /// <summary>The least level of the categories that have no row.</summary>
    public LogLevel OtherCategories { get; init; } = LogLevel.Verbose;

    public LogLevel MinLogLevel(string categoryName) =>
        Data.Find(row => row.CategoryName == categoryName)?.LogLevel ?? OtherCategories;
}

/// <summary>The least level that a category writes.</summary>
public sealed record LoggingData(string CategoryName, LogLevel LogLevel);
