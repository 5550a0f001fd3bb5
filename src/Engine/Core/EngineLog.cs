namespace Engine;

/// <summary>The one log of a running game. Any thread may write; its readers get one line after the other.</summary>
public sealed class EngineLog
{
    private readonly Lock _writing = new();

    public event Action<LogLine>? Written;

    public void Info(string text) => Write(LogChannel.Info, text);

    public void Warning(string text) => Write(LogChannel.Warning, text);

    public void Error(string text, Exception? error = null) =>
        Write(LogChannel.Error, error == null ? text : $"{text}: {error}");

    /// <summary>Calls a hook or handler whose failure must not stop the others.</summary>
    public void Guard<T>(T thing, Action<T> call)
    {
        try
        {
            call(thing);
        }
        catch (Exception error)
        {
            Error($"{thing} failed", error);
        }
    }

    private void Write(LogChannel channel, string text)
    {
        lock (_writing)
            Written?.Invoke(new LogLine(channel, text));
    }
}

public readonly record struct LogLine(LogChannel Channel, string Text);

public enum LogChannel
{
    Info,
    Warning,
    Error,
}
