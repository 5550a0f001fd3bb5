using System.Buffers.Text;
using System.Net.Http.Headers;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Desktop.Server;

namespace Zorvel.Content.Tests.Online;

/// <summary>A stand-in that forgave what the real server refuses would hide the game's faults.</summary>
public sealed class LocalServerTests
{
    private const string Ada = "adas-device";

    private readonly LocalServer _server = new("key");
    private DateTimeOffset _now = DateTimeOffset.FromUnixTimeSeconds(1_800_000_000);
    private string _token;

    public LocalServerTests() => _token = TokenOf(Ada);

    [Theory]
    [InlineData("key:", 10, true, 200)]
    [InlineData("key:", 128, true, 200)]
    [InlineData("key:", 9, true, 400)]
    [InlineData("key:", 129, true, 400)]
    [InlineData("key:", 10, true, 400, ' ')]
    [InlineData("key:", 10, false, 404)]
    [InlineData("other:", 10, true, 401)]
    [InlineData("key", 10, true, 401)]
    public void Signing_in_takes_the_key_and_a_proper_device_id(string login, int idLength, bool creates, int status, char last = 'd')
    {
        Assert.Equal(status, SignIn(new string('d', idLength - 1) + last, login, creates).Status);
        Assert.Equal(status == 200 ? 2 : 1, _server.State.Accounts.Count);
    }

    [Fact]
    public void A_token_names_its_owner_and_lasts_a_minute()
    {
        var claims = JObject.Parse(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(_token.Split('.')[1])));
        var account = _server.State.Accounts[0];
        Assert.Equal((account.Id, account.Username, 1_800_000_060), ((string)claims["uid"]!, (string)claims["usn"]!, (long)claims["exp"]!));

        _now += TimeSpan.FromSeconds(59);
        Assert.Equal(200, Call("GET", "account").Status);
        _now += TimeSpan.FromSeconds(1);
        Assert.Equal(401, Call("GET", "account").Status);
    }

    [Theory]
    [InlineData("GET", "account", 404)]
    [InlineData("PUT", "account", 500)]
    [InlineData("POST", "storage", 200)]
    [InlineData("PUT", "storage", 500)]
    public void A_token_outlives_its_account_and_finds_nothing_there(string method, string path, int status)
    {
        _server.State.Accounts.Clear();
        Assert.Equal(status, Call(method, path, new JObject()).Status);
    }

    [Fact]
    public void A_forged_token_opens_nothing()
    {
        var (own, others) = (_token.Split('.'), TokenOf("bobs-device").Split('.'));

        foreach (var forged in new[] { "", $"{own[0]}.{own[1]}", $"{own[0]}.{others[1]}.{own[2]}" })
        {
            _token = forged;
            Assert.Equal(401, Call("GET", "account").Status);
        }
    }

    [Fact]
    public void An_identity_of_another_account_is_not_linked()
    {
        Assert.Equal(200, Call("POST", "account/link/google", new { token = "ada" }).Status);
        _token = TokenOf("bobs-device");

        Assert.Equal(409, Call("POST", "account/link/google", new { token = "ada" }).Status);
        Assert.Equal(409, Call("POST", "account/link/device", new { id = Ada }).Status);
        Assert.Equal([2, 1], _server.State.Accounts.Select(account => account.Identities.Count));
    }

    [Theory]
    [InlineData("""{"a":1}""", 200)]
    [InlineData("[]", 400)]
    [InlineData("", 400)]
    [InlineData("{", 400)]
    [InlineData("{a:1}", 400)]
    [InlineData("""{"a":NaN}""", 400)]
    public void A_write_takes_JSON_objects_and_stores_all_or_nothing(string value, int status)
    {
        var objects = new[] { new { collection = "c", key = "good", value = "{}" }, new { collection = "c", key = "tried", value } };

        Assert.Equal(status, Call("PUT", "storage", new { objects }).Status);
        Assert.Equal(status == 200 ? 2 : 0, _server.State.Accounts[0].Objects.Count);
    }

    [Fact]
    public void A_version_that_is_given_must_match()
    {
        var first = (string)JObject.Parse(Write(1, "*").Text)["acks"]![0]!["version"]!;

        Assert.Equal([400, 200, 400, 200], new[] { Write(2, "*"), Write(3, first), Write(4, first), Write(5, "") }.Select(answer => answer.Status));

        WebAnswer Write(int number, string version) =>
            Call("PUT", "storage", new { objects = new[] { new { collection = "c", key = "k", value = $$"""{"n":{{number}}}""", version } } });
    }

    [Fact]
    public void A_delete_that_names_something_missing_deletes_nothing()
    {
        Write("there");

        Assert.Equal([400, 200, 400], new[] { Delete("there", "missing"), Delete("there"), Delete("there") }.Select(answer => answer.Status));
        Assert.Empty(_server.State.Accounts[0].Objects);

        void Write(string key) => Call("PUT", "storage", new { objects = new[] { new { collection = "c", key, value = "{}" } } });
        WebAnswer Delete(params string[] keys) => Call("PUT", "storage/delete", new { object_ids = keys.Select(static key => new { collection = "c", key }) });
    }

    [Theory]
    [InlineData("PUT", "account", "username", 129)]
    [InlineData("PUT", "account", "display_name", 256)]
    [InlineData("PUT", "account", "avatar_url", 513)]
    [InlineData("POST", "leaderboard/leaderboard-1", "score", 300_000)]
    public void What_is_too_long_is_refused(string method, string path, string name, int length)
    {
        Assert.Equal(200, Call(method, path, new JObject { [name] = "1" }).Status);
        Assert.Equal(400, Call(method, path, new JObject { [name] = new string('0', length - 1) + "1" }).Status);
    }

    [Fact]
    public void Scores_travel_as_text_and_only_to_the_known_leaderboard()
    {
        var score = new { score = $"{long.MaxValue}" };

        Assert.Contains($"\"score\":\"{long.MaxValue}\"", Call("POST", "leaderboard/leaderboard-1", score).Text);
        Assert.Equal(404, Call("POST", "leaderboard/leaderboard-2", score).Status);
    }

    private string TokenOf(string deviceId) => (string)JObject.Parse(SignIn(deviceId).Text)["token"]!;

    private WebAnswer SignIn(string id, string login = "key:", bool creates = true) => Call(
        "POST", $"account/authenticate/device?create={(creates ? "true" : "false")}", new { id },
        new("Basic", Convert.ToBase64String(Encoding.UTF8.GetBytes(login))));

    private WebAnswer Call(string method, string path, object? body = null, AuthenticationHeaderValue? login = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Parse(method), $"https://server.example/v2/{path}");
        request.Content = new StringContent(JsonConvert.SerializeObject(body));
        request.Headers.Authorization = login ?? new("Bearer", _token);
        return _server.Answer(request, _now);
    }
}
