using System.Globalization;

namespace Zorvel.Framework.Logging;

/// <summary>
/// Writes what one area of the game has to say. Arguments fill the placeholders {0}, {1}… of a message;
/// a message without arguments stays as it is. Any thread may write.
/// </summary>
public sealed class LogCategory(string categoryName, EngineLog? log)
{
    public string CategoryName => categoryName;

    /// <summary>The least level that is written.</summary>
    public LogLevel LogLevel { get; set; }

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel;

    public void Verbose(string message, params ReadOnlySpan<object?> args) => Log(LogLevel.Verbose, message, args);

    public void Debug(string message, params ReadOnlySpan<object?> args) => Log(LogLevel.Debug, message, args);

    public void Info(string message, params ReadOnlySpan<object?> args) => Log(LogLevel.Info, message, args);

    public void Warn(string message, params ReadOnlySpan<object?> args) => Log(LogLevel.Warn, message, args);

    public void Error(string message, params ReadOnlySpan<object?> args) => Log(LogLevel.Error, message, args);

    public void Error(string message, Exception exception) => Log(LogLevel.Error, $"{message} {exception}", []);

    public void Fatal(Exception exception) => Log(LogLevel.Fatal, $" {exception}", []);

    public void Log(LogLevel logLevel, string message, ReadOnlySpan<object?> args)
    {
        if (!IsEnabled(logLevel))
            return;
        var text = args.IsEmpty ? message : string.Format(CultureInfo.InvariantCulture, message, args);
        Write(logLevel, $"[{logLevel}] [{categoryName}] {text}");
    }

    /// <summary>A call whose failure costs only its answer.</summary>
    /// <param name="failure">What the line about a failure begins with.</param>
    public async Task<T?> Try<T>(LogLevel level, string failure, Func<Task<T>> call) where T : class
    {
        try
        {
            return await call();
        }
        catch (Exception error)
        {
            Log(level, "{0}{1}", [failure, error.Message]);
            return null;
        }
    }

    /// <summary>The same without an answer.</summary>
    public async Task Try(string failure, Func<Task> call)
    {
        try
        {
            await call();
        }
        catch (Exception error)
        {
            Error("{0}{1}", failure, error.Message);
        }
    }

    private void Write(LogLevel logLevel, string line)
    {
        if (logLevel >= LogLevel.Error)
            log?.Error(line);
        else if (logLevel == LogLevel.Warn)
            log?.Warning(line);
        else
            log?.Info(line);
    }
}

public enum LogLevel
{
    Verbose,
    Debug,
    Info,
    Warn,
    Error,
    Fatal,

    /// <summary>As a minimum it silences a category.</summary>
    None,
}
