using System.Collections.Concurrent;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Zorvel.Desktop.Server;
using Zorvel.Framework.Startup;
using Zorvel.Progress;
using Zorvel.Progress.Server;

namespace Zorvel.Content.Tests.Online;

public sealed class SignInTests : OnlineTests
{
    /// <summary>The levels of the device's own account and of the games account; 0 where there is none.</summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(5, 0, 5)]
    [InlineData(0, 7, 7)]
    [InlineData(9, 7, 9)]
    [InlineData(5, 7, 7)]
    public void Both_identities_end_in_the_account_that_has_come_further(int ofDevice, int ofGames, int expected)
    {
        Other.GamesAccount = "ada";
        foreach (var (device, level) in new[] { (One, ofDevice), (Other, ofGames) }.Where(static start => start.Item2 > 0))
        {
            device.Start().Level = level;
            device.Upload();
        }

        ConcurrentQueue<string> addresses = [];
        Server.Interference = request =>
        {
            addresses.Enqueue(request.RequestUri!.AbsoluteUri);
            return null;
        };
        One.GamesAccount = "ada";
        One.Start();

        Assert.DoesNotContain(addresses, address => address.Contains(One.Game.Get<DeviceIdService>().GetId) && !address.Contains("/login/force_link?"));
        var account = Server.State.Owner("google:ada")!;
        Assert.Equal((account.Id, expected), (One.UserId, One.Level));
        Assert.Same(account, Server.State.Owner($"device:{One.Game.Get<DeviceIdService>().GetId}"));

        One.Log.Clear();
        Assert.Equal(account.Id, One.Start().UserId);
        Assert.Contains(One.Log, line => line.Contains("are same account"));
    }

    [Fact]
    public void A_stored_token_that_is_rejected_keeps_no_two_accounts_from_being_compared()
    {
        Other.GamesAccount = "ada";
        Other.Start().Level = 7;
        Other.Upload();
        One.Start().Level = 9;
        One.Upload();
        Server.ExpireTokens();

        One.GamesAccount = "ada";
        One.Start();

        Assert.Equal(9, One.Level);
        Assert.Equal(Server.State.Owner("google:ada")?.Id, One.UserId);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("{")]
    [InlineData("\0\0\0\0")]
    public void Who_loses_his_save_finds_his_account_again_but_only_in_the_same_folder(string? rubbish)
    {
        using var device = new Device(null);
        device.Start().Level = 9;
        device.UserFolder = Other.UserFolder = Path.Combine(Other.Folder, "user");
        device.Start().Upload();
        var player = device.UserId;

        Assert.Equal((9, player), (device.LoseSave(rubbish).Start().Level, device.UserId));

        var kept = Directory.GetFiles(device.UserFolder, "*", SearchOption.AllDirectories);
        Assert.NotEmpty(kept);
        if (!OperatingSystem.IsWindows())
        {
            foreach (var file in kept)
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
        Assert.NotEqual(device.Game.Get<DeviceIdService>().GetId, Other.Start().Game.Get<DeviceIdService>().GetId);
    }

    [Fact]
    public void An_identity_that_one_start_could_not_read_is_the_players_again_at_the_next()
    {
        One.UserFolder = Path.Combine(Other.Folder, "user");
        One.Start().Level = 9;
        One.Upload();
        One.LoseSave();
        var kept = Directory.GetFiles(One.UserFolder, "*", SearchOption.AllDirectories);
        foreach (var file in kept)
        {
            File.Move(file, $"{file}.away");
            Directory.CreateDirectory(file);
        }
        Assert.Equal(1, One.Start().Level);

        foreach (var file in kept)
        {
            Directory.Delete(file);
            File.Move($"{file}.away", file);
        }
        Assert.Equal(9, One.Start().Level);
    }

    [Theory]
    [InlineData(401, Notices.ServerKeyWrong)]
    [InlineData(403, Notices.AccountBanned)]
    [InlineData(500, null)]
    public void The_player_is_told_once_why_he_cannot_be_signed_in(int status, string? notice)
    {
        Server.Interference = _ => WebAnswer.Of("{}", status);

        One.Start();

        Assert.Equal(notice == null ? [] : [(notice, 1)], Told(One));
    }

    [Fact]
    public void An_untrusted_certificate_is_told_as_well()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var certificate = request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        new Thread(() => Greet(listener, certificate)) { IsBackground = true }.Start();
        using var device = new Device(null, new Uri($"https://key@localhost:{((IPEndPoint)listener.LocalEndpoint).Port}"));

        device.Start();

        Assert.Equal([(Notices.ServerUntrusted, 1)], Told(device));
    }

    [Fact]
    public void Without_force_links_the_account_that_has_come_further_is_played_and_saved_all_the_same()
    {
        One.Start();
        Other.GamesAccount = "ada";
        Other.Start().Level = 7;
        Other.Upload();
        Server.Interference = static request => request.RequestUri!.AbsolutePath.StartsWith("/api/") ? WebAnswer.Of("Not Found", 404) : null;

        One.GamesAccount = "ada";
        Assert.Equal(7, One.Start().Level);
        Server.ExpireTokens();
        One.Level = 8;
        One.Upload();

        Assert.Equal(8, Other.Start().Level);
    }

    [Fact]
    public void Accounts_that_cannot_be_compared_keep_their_identities()
    {
        Other.GamesAccount = "ada";
        Other.Start();
        One.Start().GamesAccount = "ada";
        Refuse("POST", "/storage");

        Assert.Null(One.Start().UserId);
        Assert.All(Server.State.Accounts, account => Assert.NotEmpty(account.Identities));
    }

    [Fact]
    public void The_account_is_changed_ranked_and_deleted_and_no_secret_is_logged()
    {
        One.Start().Do<INakamaAccountService>(async account =>
        {
            await account.UpdateDisplayName("Ada");
            await account.UpdateAvatarUrl("7");
            Assert.Equal(("Ada", "7"), (await account.GetDisplayName(), await account.GetAvatarUrl()));
        });
        One.Do<NakamaLeaderboardService>(async board =>
        {
            await board.WriteLeaderboard("leaderboard-1", 8);
            await board.ListLeaderboardRecordsAroundOwner("leaderboard-1", 10);
            await board.ListLeaderboardRecords("leaderboard-2");
        });
        Assert.Contains(One.Log, line => line.Contains($"{One.UserId}:8"));
        Assert.Contains(One.Log, line => line.Contains("List leaderboard: Leaderboard not found."));
        string[] secrets = [One.Game.Get<DeviceIdService>().GetId, One.Game.World.Storage.GetText(DeviceIdAuthorization.SessionKey)];

        One.Do<INakamaAccountService>(static account => account.DeleteAccount());

        Assert.Empty(Server.State.Accounts);
        Assert.False(One.Game.World.Storage.Has(DeviceIdAuthorization.SessionKey));
        Assert.DoesNotContain(One.Log.Concat(One.Game.Events), line => secrets.Any(line.Contains));
    }

    [Fact]
    public void A_name_or_face_leaves_the_user_name_that_the_server_has_given()
    {
        One.Start();
        Server.State.Accounts[0].Username = "<b>Ada</b>";
        Server.ExpireTokens();

        One.Start().Do<INakamaAccountService>(static account => account.UpdateAvatarUrl("7"));
        Server.State.Accounts[0].Username += "!";
        One.Do<INakamaAccountService>(static account => account.UpdateDisplayName("Ada"));

        var account = Server.State.Accounts[0];
        Assert.Equal(("<b>Ada</b>!", "Ada", "7"), (account.Username, account.DisplayName, account.AvatarUrl));
    }

    /// <summary>With a token that has run out meanwhile or not.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_account_that_its_operator_has_deleted_is_replaced_by_a_new_one_that_keeps_the_save(bool isTokenOver)
    {
        One.Start().Level = 6;
        One.Upload();
        Server.State.Accounts.Clear();
        if (isTokenOver)
            One.Game.World.Clock.Shift(TimeSpan.FromMinutes(5));

        One.Level = 7;
        One.Upload();

        Assert.Equal((7, 1), (CloudLevel, Server.State.Accounts.Count));
        Assert.Equal(7, One.Start().Level);
    }

    /// <summary>What was paid in the lost account counts for nothing in the other, and a tie is that one's.</summary>
    [Theory]
    [InlineData(9, 9)]
    [InlineData(10, 10)]
    public void An_account_that_takes_the_place_of_a_deleted_one_is_written_to_only_when_its_save_has_been_compared(int level, int expected)
    {
        Other.GamesAccount = "ada";
        Other.Start().Level = 9;
        Other.Change<ICurrencyProgress>(static purse => purse.Model.Hard = 777);
        Other.Upload();
        One.Start().Level = 6;
        One.Change<IShopProgress>(static shop => shop.Model.PurchasesTotalAmount = 50);
        Server.State.Accounts.RemoveAll(account => account.Id == One.UserId);
        Server.State.Accounts[0].Identities.Add($"device:{One.Game.Get<DeviceIdService>().GetId}");

        Assert.Equal(9, Uploaded(One));
        One.Level = level;
        Assert.Equal(9, Uploaded(One));

        Assert.Equal((expected, expected, level == 9), (One.Start().Level, CloudLevel, One.Game.Get<ICurrencyProgress>().Model.Hard == 777));
    }

    [Fact]
    public void Nothing_is_sent_in_the_clear_to_another_machine()
    {
        using var device = new Device(null, new Uri("http://key@games.example:7350"));

        Assert.Null(device.Start().UserId);
        Assert.Contains(device.Log, line => line.Contains("neither an https address"));
    }

    [Fact]
    public void The_programs_own_server_keeps_its_accounts_in_a_file_that_only_the_player_reads()
    {
        using var device = new Device(null);
        device.Start().Level = 6;
        device.Upload();

        device.Start();

        Assert.Contains(device.Log, line => line.Contains("Has remote progress: => True"));
        if (!OperatingSystem.IsWindows())
        {
            var secrets = Directory.GetFiles(device.Folder, "s*.json*");
            Assert.Contains(Path.Combine(device.Folder, LocalServer.FileName), secrets);
            foreach (var file in secrets)
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        }
    }

    [Theory]
    [InlineData("""{"Accounts":[{"Id":""")]
    [InlineData("""{"Secret":"no base 64"}""")]
    [InlineData("""{"Secret":null,"Accounts":null}""")]
    [InlineData("")]
    public void A_damaged_file_of_the_programs_own_server_is_filled_anew(string content)
    {
        using var device = new Device(null);
        File.WriteAllText(Path.Combine(device.Folder, LocalServer.FileName), content);

        device.Start().Level = 6;
        device.Upload();

        Assert.Contains(device.Start().Log, line => line.Contains("Has remote progress: => True"));
    }

    [Fact]
    public void A_file_that_the_programs_own_server_cannot_write_costs_only_the_cloud()
    {
        using var device = new Device(null);
        Directory.CreateDirectory(Path.Combine(device.Folder, LocalServer.FileName));

        device.Start().WinFirstLevel();

        Assert.Equal((2, null), (device.Start().Level, device.UserId));
    }

    [Fact]
    public void The_stored_token_serves_the_next_start_but_no_other_server()
    {
        One.Start().Level = 6;
        Assert.Contains(One.Start().Log, line => line.Contains("Session was restored"));
        var other = new LocalServer(Device.AppKey);

        One.Address = new Uri($"https://{Device.AppKey}@other.example");
        One.Start(world => world.Network.Route("https://other.example/", request => other.Answer(request, world.Clock.UtcNow))).Upload();

        Assert.NotEmpty(Assert.Single(other.State.Accounts).Objects);
    }

    [Fact]
    public void A_server_without_the_publishers_paths_keeps_the_save_over_real_http()
    {
        using var listener = new HttpListener();
        var port = FreePort();
        listener.Prefixes.Add($"http://127.0.0.1:{port}/");
        listener.Start();
        using var device = new Device(null, new Uri($"http://{Device.AppKey}@127.0.0.1:{port}"));
        List<string> asked = [];
        Server.Interference = request =>
        {
            asked.Add($"{request.Method} {request.RequestUri!.PathAndQuery} {request.Content?.Headers.ContentEncoding}");
            return request.RequestUri.AbsolutePath.StartsWith("/api/") ? WebAnswer.Of("404 page not found", 404) : null;
        };
        new Thread(() => Serve(listener, () => device.Game.World.Clock.UtcNow)) { IsBackground = true }.Start();

        device.Start().Level = 6;
        device.Upload();

        Assert.Equal(6, CloudLevel);
        var trace = device.Game.Get<DeviceIdService>().Trace;
        Assert.Contains($"PUT /v2/storage?idfa=&device_id={trace}&app_key=zorvelx&build_version=1.0.0&level=0&ptime=0 gzip", asked);
        Assert.Contains(asked, line => line.StartsWith("GET /api/zorvelx/v1/mails/list?version=1&versions=1"));
        Assert.DoesNotContain(device.Log, line => line.Contains("[Error"));
    }

    [Fact]
    public void A_token_that_outlives_its_account_keeps_nobody_from_his_other_account()
    {
        Other.GamesAccount = "ada";
        Other.Start().Level = 9;
        Other.Upload();
        One.Start();
        Server.State.Accounts.RemoveAt(1);

        One.GamesAccount = "ada";
        One.Start();

        Assert.Equal((9, Other.UserId), (One.Level, One.UserId));
    }

    private int Uploaded(Device device)
    {
        device.Upload();
        return CloudLevel;
    }

    private static IEnumerable<(string, int)> Told(Device device) =>
        Notices.Of(device.Game.World).TakeNews().Select(static notice => (notice.Key, notice.Count()));

    private static void Greet(TcpListener listener, X509Certificate2 certificate)
    {
        try
        {
            while (true)
            {
                using var caller = listener.AcceptTcpClient();
                using var secured = new SslStream(caller.GetStream());
                try
                {
                    secured.AuthenticateAsServer(certificate);
                    secured.ReadByte();
                }
                catch (Exception error) when (error is IOException or AuthenticationException)
                {
                    // The caller has hung up.
                }
            }
        }
        catch (SocketException)
        {
            // The test is over.
        }
    }

    private static int FreePort()
    {
        using var socket = new TcpListener(IPAddress.Loopback, 0);
        socket.Start();
        return ((IPEndPoint)socket.LocalEndpoint).Port;
    }

    private void Serve(HttpListener listener, Func<DateTimeOffset> now)
    {
        try
        {
            while (true)
            {
                var exchange = listener.GetContext();
                var answer = Server.Answer(ToMessage(exchange.Request), now());
                exchange.Response.StatusCode = answer.Status;
                foreach (var (name, value) in answer.Headers)
                    exchange.Response.AddHeader(name, value);
                exchange.Response.Close(answer.Content, willBlock: true);
            }
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            // The test is over.
        }
    }

    private static HttpRequestMessage ToMessage(HttpListenerRequest request)
    {
        var message = new HttpRequestMessage(HttpMethod.Parse(request.HttpMethod), request.Url) { Content = new StreamContent(request.InputStream) };
        foreach (var name in request.Headers.AllKeys.OfType<string>())
            _ = message.Headers.TryAddWithoutValidation(name, request.Headers[name]) || message.Content.Headers.TryAddWithoutValidation(name, request.Headers[name]);
        return message;
    }
}
