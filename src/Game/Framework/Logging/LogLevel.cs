namespace Zorvel.Framework.Logging;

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
