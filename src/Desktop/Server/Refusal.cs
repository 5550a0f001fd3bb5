namespace Zorvel.Desktop.Server;

/// <summary>Ends a request with an error's status.</summary>
internal sealed class Refusal(int status, int code, string message) : Exception(message)
{
    public int Status => status;

    /// <summary>The server's own number for the kind of error.</summary>
    public int Code => code;

    public static Refusal Invalid(string message) => new(400, 3, message);

    public static Refusal Unauthorized(string message) => new(401, 16, message);

    public static Refusal NotFound(string message) => new(404, 5, message);

    public static Refusal Taken(string message) => new(409, 6, message);
}
