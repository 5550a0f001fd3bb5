using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Framework.Builds;

namespace Zorvel.Desktop.Server;

/// <summary>
/// Stands in for the game's server where the build names none: it answers the same requests inside the program, as strictly as the
/// real one, and nothing leaves the machine.
/// </summary>
/// <param name="appKey">Leads to the publisher's paths, and serves as the server's key.</param>
/// <param name="folder">Where it keeps its accounts; without one they end with it.</param>
public sealed class LocalServer(string appKey, DataFolder? folder = null)
{
    public const string FileName = "server.json";

    private const string Host = "server.zorvel.invalid";
    private const int ShortestDeviceId = 10;
    private const int LongestDeviceId = 128;
    private const int LongestUsername = 128;
    private const int LongestDisplayName = 255;
    private const int LongestAvatarUrl = 512;

    private static readonly TimeSpan TokenLife = TimeSpan.FromSeconds(60);
    private static readonly JsonSerializerSettings Terse = new() { NullValueHandling = NullValueHandling.Ignore };
    private static readonly Dictionary<string, string> Packed = new() { ["Content-Encoding"] = Gzip.Name };

    private readonly Lock _turn = new();
    private readonly SparedFile? _file = folder?.FileOf(FileName, static text => ServerState.Parse(text) != null);
    private string? _kept;

    /// <summary>Read from the file when it is first needed.</summary>
    public ServerState State => field ??= ServerState.Read(_file);

    /// <summary>What every player finds in his mail.</summary>
    public List<JObject> Letters { get; } = [];

    /// <summary>Answers a request in the server's place, where it gives an answer.</summary>
    public Func<HttpRequestMessage, WebAnswer?>? Interference { get; set; }

    /// <summary>Lets a game reach it, and tells under which entry.</summary>
    public ServerData Serve(World world)
    {
        world.Network.Route($"https://{Host}/", request => Answer(request, world.Clock.UtcNow));
        return new ServerData { Scheme = Uri.UriSchemeHttps, Host = Host, Port = 443, ServerKey = appKey };
    }

    public void ExpireTokens() => State.Secret = ServerState.NewSecret();

    public WebAnswer Answer(HttpRequestMessage request, DateTimeOffset now)
    {
        lock (_turn)
        {
            if (Interference?.Invoke(request) is { } instead)
                return instead;
            try
            {
                var answer = Dispatch(new ServerRequest(request), now);
                Keep();
                return Reply(request, 200, answer);
            }
            catch (Refusal refusal)
            {
                return Reply(request, refusal.Status, new { error = refusal.Message, code = refusal.Code, message = refusal.Message });
            }
        }
    }

    private static WebAnswer Reply(HttpRequestMessage request, int status, object content)
    {
        var bytes = Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(content, Terse));
        return request.Headers.AcceptEncoding.Any(static packing => packing.Value == Gzip.Name) ? new(status, Gzip.Pack(bytes), Packed) : new(status, bytes);
    }

    private object Dispatch(ServerRequest request, DateTimeOffset now)
    {
        if (request is { Method: "POST", Path: ["v2", "account", "authenticate", var kind] })
            return Authenticate(request, kind, now);
        var id = Tokens.Check(request.Credentials("Bearer"), now, State.Secret);
        if (State.Accounts.Find(known => known.Id == id) is not { } account)
            return AnswerWithoutAccount(request);
        return (request.Method, request.Path) switch
        {
            ("GET", ["v2", "account"]) => Describe(account),
            ("PUT", ["v2", "account"]) => Update(account, request.Body),
            ("DELETE", ["v2", "account"]) => Done(() => State.Accounts.Remove(account)),
            ("POST", ["v2", "account", "link", var linked]) => Link(account, IdentityIn(request.Body, linked), isForced: false),
            ("PUT", ["v2", "storage"]) => StorageCalls.Write(account, request.Body),
            ("POST", ["v2", "storage"]) => StorageCalls.Read(account, request.Body),
            ("PUT", ["v2", "storage", "delete"]) => StorageCalls.Delete(account, request.Body),
            (_, ["v2", "leaderboard", ..]) => LeaderboardCalls.Answer(request, account, State.Accounts),
            (_, ["api", var key, "v1", ..]) when key == appKey => AnswerAsPublisher(request, account),
            _ => throw Refusal.NotFound("Not Found"),
        };
    }

    /// <summary>A token outlives its account: nothing is found any more, and nothing can be written.</summary>
    private static object AnswerWithoutAccount(ServerRequest request) => (request.Method, request.Path) switch
    {
        ("POST", ["v2", "storage"]) or ("PUT", ["v2", "storage", "delete"]) => new { },
        ("GET" or "DELETE", ["v2", "account"]) => throw Refusal.NotFound("Account not found."),
        (_, ["v2", ..]) => throw Refusal.Failed("Error while trying to write."),
        _ => throw Refusal.NotFound("Not Found"),
    };

    private object AnswerAsPublisher(ServerRequest request, Account account) => (request.Method, request.Path[3..]) switch
    {
        ("POST", ["login", "force_link"]) => Link(account, Identity(request.Query["serviceName"], request.Query["serviceId"]), isForced: true),
        ("GET", ["mails", "list"]) => Letters.ConvertAll(letter => new JObject(letter) { ["claimed"] = account.ClaimedLetters.Contains((string)letter["id"]!) }),
        ("PUT", ["mails", var id, "claimed"]) when Letters.Exists(letter => (string?)letter["id"] == id) => Done(() => account.ClaimedLetters.Add(id)),
        _ => throw Refusal.NotFound("Not Found"),
    };

    private object Authenticate(ServerRequest request, string kind, DateTimeOffset now)
    {
        if (request.Credentials("Basic") != Convert.ToBase64String(Encoding.UTF8.GetBytes($"{appKey}:")))
            throw Refusal.Unauthorized("Server key invalid");
        var identity = IdentityIn(request.Body, kind);
        var known = State.Owner(identity);
        var account = known ?? (request.Query["create"] != "false" ? State.AddAccount(identity) : throw Refusal.NotFound("User account not found."));
        return new { created = known == null, token = Tokens.Issue(account, now + TokenLife, State.Secret) };
    }

    private object Link(Account account, string identity, bool isForced)
    {
        if (State.Owner(identity) is { } owner && owner != account)
            _ = isForced ? owner.Identities.Remove(identity) : throw Refusal.Taken("The identity is already in use.");
        return Done(() => account.Identities.Add(identity));
    }

    private object Update(Account account, JObject changes)
    {
        var username = (string?)changes["username"] ?? account.Username;
        CheckLength("username", username, LongestUsername);
        CheckLength("display name", (string?)changes["display_name"], LongestDisplayName);
        CheckLength("avatar URL", (string?)changes["avatar_url"], LongestAvatarUrl);
        if (username == "")
            throw Refusal.Invalid("Username cannot be empty.");
        if (State.Accounts.Exists(other => other != account && other.Username == username))
            throw Refusal.Taken("Username is already in use.");
        account.Username = username;
        account.DisplayName = (string?)changes["display_name"] ?? account.DisplayName;
        account.AvatarUrl = (string?)changes["avatar_url"] ?? account.AvatarUrl;
        return new { };
    }

    private static void CheckLength(string what, string? text, int longest)
    {
        if (Encoding.UTF8.GetByteCount(text ?? "") > longest)
            throw Refusal.Invalid($"Invalid {what}, must be {longest} bytes or less.");
    }

    private static object Describe(Account account) =>
        new { user = new { id = account.Id, username = account.Username, display_name = account.DisplayName, avatar_url = account.AvatarUrl } };

    private static object Done(Action change)
    {
        change();
        return new { };
    }

    private static string IdentityIn(JObject body, string kind) => Identity(kind, (string?)body[kind == "device" ? "id" : "token"]);

    /// <summary>With no platform to ask, the code of a games account is taken for the account itself.</summary>
    private static string Identity(string? kind, string? id) => (kind, id) switch
    {
        ("device", { Length: >= ShortestDeviceId and <= LongestDeviceId }) when !id.Any(static sign => char.IsControl(sign) || char.IsWhiteSpace(sign)) => $"{kind}:{id}",
        ("google", { Length: > 0 }) => $"{kind}:{id}",
        ("device" or "google", _) => throw Refusal.Invalid($"The {kind} id is invalid."),
        _ => throw Refusal.NotFound("Not Found"),
    };

    private void Keep()
    {
        if (_file == null || JsonConvert.SerializeObject(State) is var text && text == _kept)
            return;
        _file.Write(text);
        _kept = text;
    }
}
