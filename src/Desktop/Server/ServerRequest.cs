using System.Collections.Specialized;
using System.Text;
using System.Web;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Desktop.Server;

/// <summary>A request, unpacked.</summary>
internal sealed class ServerRequest(HttpRequestMessage message)
{
    private const int LargestBody = 256 << 10;

    public string Method => message.Method.Method;

    public string[] Path { get; } = [.. message.RequestUri!.AbsolutePath.Split('/', StringSplitOptions.RemoveEmptyEntries).Select(Uri.UnescapeDataString)];

    public NameValueCollection Query { get; } = HttpUtility.ParseQueryString(message.RequestUri!.Query);

    public JObject Body => field ??= AsObject(ReadBody()) ?? throw Refusal.Invalid("The body is no JSON object.");

    public static JObject? AsObject(string? text)
    {
        try
        {
            // The second reader alone would forgive comments, single quotes and bare names.
            System.Text.Json.JsonDocument.Parse(text ?? "").Dispose();
            return JsonConvert.DeserializeObject<JToken>(text!, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None }) as JObject;
        }
        catch (Exception error) when (error is JsonException or System.Text.Json.JsonException)
        {
            return null;
        }
    }

    public string? Credentials(string scheme) => message.Headers.Authorization is { } given && given.Scheme == scheme ? given.Parameter : null;

    private string ReadBody()
    {
        var bytes = message.Content?.ReadAsByteArrayAsync().Result ?? [];
        var unpacked = message.Content?.Headers.ContentEncoding.Contains(Gzip.Name) == true ? Gzip.Unpack(bytes) : bytes;
        return unpacked.Length <= LargestBody ? Encoding.UTF8.GetString(unpacked) : throw Refusal.Invalid("http: request body too large");
    }
}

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

    public static Refusal Failed(string message) => new(500, 13, message);
}
