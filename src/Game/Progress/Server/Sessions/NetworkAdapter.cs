using System.Text;
using Nakama;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Progress.Server;

/// <summary>Carries the client's requests over the game's own network, packed both ways, so that their answers arrive in a frame.</summary>
/// <param name="storageWriteQuery">Goes with every write of storage objects.</param>
public sealed class NetworkAdapter(Network network, string storageWriteQuery = "") : IHttpAdapter
{
    public ILogger? Logger { get; set; }

    /// <summary>No failure counts as passing, so the client never tries again: it would wait by the system's clock.</summary>
    public TransientExceptionDelegate TransientExceptionDelegate => static _ => false;

    public async Task<string> SendAsync(
        string method, Uri uri, IDictionary<string, string> headers, byte[]? body, int timeoutSec, CancellationToken? userCancelToken = null)
    {
        var answer = await network.Send(Request(method, uri, headers, body), TimeSpan.FromSeconds(timeoutSec));
        if (answer.Status == 0)
            throw new HttpRequestException(answer.Failure, answer.Error);
        var text = answer.Headers.GetValueOrDefault("Content-Encoding") == Gzip.Name
            ? Encoding.UTF8.GetString(Gzip.Unpack(answer.Content))
            : answer.Text;
        var json = TryParse(text);
        if (!answer.IsSuccess)
            throw Refusal(uri, answer.Status, (json as JObject)?["message"]?.ToString() ?? answer.Error);
        // The client would read the page of a hotel's gate as an empty answer, and an empty cloud is written over.
        return json is JContainer || (text == "" && method != "GET" && uri.AbsolutePath != "/v2/storage") ? text : throw new InvalidDataException("The answer is no JSON.");
    }

    private static Exception Refusal(Uri uri, int status, string? message) =>
        (status, uri.AbsolutePath) is (404 or 500, "/v2/account" or "/v2/storage" or "/v2/storage/delete")
            ? new LostAccountException(message)
            : new ApiResponseException(status, message, -1);

    private HttpRequestMessage Request(string method, Uri uri, IDictionary<string, string> headers, byte[]? body)
    {
        var address = method == "PUT" && uri.AbsolutePath == "/v2/storage" ? new UriBuilder(uri) { Query = storageWriteQuery }.Uri : uri;
        var request = new HttpRequestMessage(HttpMethod.Parse(method), address.AbsoluteUri);
        foreach (var (name, value) in headers)
            request.Headers.TryAddWithoutValidation(name, value);
        request.Headers.Add("Accept-Encoding", Gzip.Name);
        if (body != null)
            request.Content = new ByteArrayContent(Gzip.Pack(body)) { Headers = { ContentType = new("application/json"), ContentEncoding = { Gzip.Name } } };
        return request;
    }

    private static JToken? TryParse(string text)
    {
        try
        {
            return JToken.Parse(text);
        }
        catch (JsonReaderException)
        {
            return null;
        }
    }
}

/// <summary>What a server in trouble says, and any server as long as the token of a deleted account lasts.</summary>
public sealed class LostAccountException(string? message) : Exception(message);
