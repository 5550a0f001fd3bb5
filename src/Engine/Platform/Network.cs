using System.Net;
using System.Net.NetworkInformation;
using System.Text;

namespace Engine;

/// <summary>
/// Requests to web servers. Each gets exactly one answer, in a frame; what went wrong stands in the answer.
/// </summary>
public sealed class Network : IDisposable
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(30);
    private const int LargestAnswer = 64 << 20;

    private readonly World _world;
    private readonly List<(string Start, Func<HttpRequestMessage, WebAnswer> Answer)> _routes = [];
    private readonly Lazy<HttpClient> _client = new(CreateClient);

    internal Network(World world) => _world = world;

    /// <summary>Scripts switch it off to play without a connection.</summary>
    public bool IsOn { get; set; } = true;

    /// <summary>The seconds that a request takes in a scripted game, where tests want it slow.</summary>
    public Func<HttpRequestMessage, float>? Slowness { get; set; }

    /// <summary>Whether the machine has a connection at all; a scripted game has one while <see cref="IsOn"/>.</summary>
    public bool IsReachable => IsOn && (_world.Options.Scripted || NetworkInterface.GetIsNetworkAvailable());

    public Task<WebAnswer> Get(string address, TimeSpan? limit = null) =>
        Send(new HttpRequestMessage(HttpMethod.Get, address), limit);

    public Task<WebAnswer> Head(string address, TimeSpan? limit = null) =>
        Send(new HttpRequestMessage(HttpMethod.Head, address), limit);

    /// <summary>Sends a form, a text or files, as .NET's own kinds of content.</summary>
    public Task<WebAnswer> Post(string address, HttpContent content, TimeSpan? limit = null) =>
        Send(new HttpRequestMessage(HttpMethod.Post, address) { Content = content }, limit);

    /// <summary>Sends any request; it is used up afterwards.</summary>
    public Task<WebAnswer> Send(HttpRequestMessage request, TimeSpan? limit = null)
    {
        var answerer = FindAnswerer(request);
        var frames = Slowness?.Invoke(request) is { } seconds and > 0 ? (int)(seconds / Clock.FrameLength) : default(int?);
        return _world.Workers.Run(() => Ask(request, answerer, limit ?? LongestWait), frames);
    }

    /// <summary>The same, but holds the game up until the answer is there.</summary>
    public WebAnswer SendAndWait(HttpRequestMessage request, TimeSpan? limit = null)
    {
        var answerer = FindAnswerer(request);
        return Task.Run(() => Ask(request, answerer, limit ?? LongestWait)).GetAwaiter().GetResult();
    }

    /// <summary>Answers requests to addresses that start like this within the program, on a background thread.</summary>
    public void Route(string start, Func<HttpRequestMessage, WebAnswer> answer)
    {
        _routes.Add((start, answer));
        _routes.Sort((a, b) => b.Start.Length.CompareTo(a.Start.Length));
    }

    /// <summary>Whether what is sent there stays between the two ends.</summary>
    public static bool IsSafe(Uri? address) =>
        address is { IsAbsoluteUri: true } && (address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback));

    public void Dispose()
    {
        if (_client.IsValueCreated)
            _client.Value.Dispose();
    }

    /// <summary>Who answers instead of a server, if anybody does.</summary>
    private Func<HttpRequestMessage, WebAnswer>? FindAnswerer(HttpRequestMessage request)
    {
        if (!IsOn)
            return static _ => WebAnswer.Failed("There is no network connection.");
        var address = request.RequestUri?.OriginalString ?? "";
        foreach (var (start, answer) in _routes)
        {
            if (address.StartsWith(start, StringComparison.Ordinal))
                return answer;
        }
        return IsSafe(request.RequestUri)
            ? null
            : static _ => WebAnswer.Failed("Only https addresses are asked, and http ones on this machine.");
    }

    private async Task<WebAnswer> Ask(HttpRequestMessage request, Func<HttpRequestMessage, WebAnswer>? answerer, TimeSpan limit)
    {
        using (request)
        {
            try
            {
                return answerer == null ? await AskServer(request, limit) : answerer(request);
            }
            catch (OperationCanceledException)
            {
                return WebAnswer.Failed("The server did not answer in time.");
            }
            catch (Exception error)
            {
                return WebAnswer.Failed(error.Message, (error as HttpRequestException)?.HttpRequestError ?? HttpRequestError.Unknown);
            }
        }
    }

    private async Task<WebAnswer> AskServer(HttpRequestMessage request, TimeSpan limit)
    {
        using var timeout = new CancellationTokenSource(limit);
        using var response = await _client.Value.SendAsync(request, timeout.Token);
        var headers = response.Headers.Concat(response.Content.Headers)
            .ToDictionary(header => header.Key, header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        return new WebAnswer((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync(timeout.Token), headers);
    }

    private static HttpClient CreateClient() =>
        new(new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All })
        {
            Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LargestAnswer,
        };
}

/// <summary>What came back from a web server, or why nothing did.</summary>
public sealed class WebAnswer(int status, byte[] content, IReadOnlyDictionary<string, string>? headers = null)
{
    private readonly string? _error;

    private WebAnswer(string error, HttpRequestError failure) : this(0, []) => (_error, Failure) = (error, failure);

    /// <summary>The HTTP status; 0 if no answer came.</summary>
    public int Status => status;

    public byte[] Content => content;

    public string Text => Encoding.UTF8.GetString(content);

    /// <summary>By their names, in whatever case.</summary>
    public IReadOnlyDictionary<string, string> Headers { get; } = headers ?? new Dictionary<string, string>();

    public bool IsSuccess => status is >= 200 and < 300;

    /// <summary>Says what went wrong; none after a success.</summary>
    public string? Error => _error ?? (IsSuccess ? null : $"The server answered with status {status}.");

    /// <summary>Why no answer came, as far as it is known.</summary>
    public HttpRequestError Failure { get; }

    public static WebAnswer Failed(string error, HttpRequestError failure = HttpRequestError.Unknown) => new(error, failure);

    public static WebAnswer Of(string text, int status = 200) => new(status, Encoding.UTF8.GetBytes(text));
}
