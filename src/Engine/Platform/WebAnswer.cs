using System.Text;

namespace Engine;

/// <summary>What came back from a web server, or why nothing did.</summary>
public sealed class WebAnswer(int status, byte[] content, IReadOnlyDictionary<string, string>? headers = null)
{
    private readonly string? _error;

    private WebAnswer(string error) : this(0, []) => _error = error;

    /// <summary>The HTTP status; 0 if no answer came.</summary>
    public int Status => status;

    public byte[] Content => content;

    public string Text => Encoding.UTF8.GetString(content);

    /// <summary>By their names, in whatever case.</summary>
    public IReadOnlyDictionary<string, string> Headers { get; } = headers ?? new Dictionary<string, string>();

    public bool IsSuccess => status is >= 200 and < 300;

    /// <summary>Says what went wrong; none after a success.</summary>
    public string? Error => _error ?? (IsSuccess ? null : $"The server answered with status {status}.");

    public static WebAnswer Failed(string error) => new(error);

    public static WebAnswer Of(string text, int status = 200) => new(status, Encoding.UTF8.GetBytes(text));
}
