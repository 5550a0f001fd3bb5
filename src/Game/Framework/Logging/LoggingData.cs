namespace Zorvel.Framework.Logging;

/// <summary>The least level that a category writes.</summary>
public sealed record LoggingData(string CategoryName, LogLevel LogLevel);
