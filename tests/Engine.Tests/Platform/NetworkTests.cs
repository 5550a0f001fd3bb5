/*
 * Checks web requests and the opening of pages, against a small server on this machine or against
 * routes that answer in its place. The server starts in the constructor and stops in Dispose, once
 * for each test. Requests sent with Get or Post are finished by a frame, so the tests call Frame
 * before they read a result.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine.Tests.Platform;

public sealed class NetworkTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Scripted = true });
    /// <summary>
    /// Port 0 lets the system choose a free one. The real number is known only after Start, so
    /// Address reads it from the listener on each use.
    /// </summary>
    private readonly TcpListener _server = new(IPAddress.Loopback, 0);

    public NetworkTests() => _server.Start();

    private string Address => $"http://{_server.LocalEndpoint}/";

    public void Dispose() => _server.Dispose();

    [Fact]
    public void A_server_gets_the_form_and_its_answer_arrives_in_a_frame()
    {
        var heard = Answer("HTTP/1.1 404 Not Found\r\nDate: Mon, 05 Jan 2026 10:00:00 GMT\r\nContent-Length: 7\r\n\r\nnothing");

        var asking = _world.Network.Post(Address, new FormUrlEncodedContent([new("text", "a b")]));
        // The answer may not arrive between frames, however fast the server is.
        Assert.False(asking.IsCompleted);
        _world.Frame();

        var answer = asking.Result;
        Assert.EndsWith("text=a+b", heard.Result);
        // A 404 is still an answer with its status and text, but it counts as an error.
        Assert.Equal((404, "nothing", false), (answer.Status, answer.Text, answer.IsSuccess));
        Assert.Contains("404", answer.Error);
        Assert.Equal("Mon, 05 Jan 2026 10:00:00 GMT", answer.Headers["date"]);
    }

    [Fact]
    public void A_silent_server_and_a_missing_one_give_an_answer_with_the_error()
    {
        // The system accepts the connection for the listener, but no one replies, so the time
        // limit of 50 ms ends the request.
        var silent = _world.Network.Get(Address, TimeSpan.FromMilliseconds(50));
        _world.Frame();
        Assert.Contains("in time", silent.Result.Error);

        _server.Stop();
        var missing = _world.Network.SendAndWait(new HttpRequestMessage(HttpMethod.Get, Address));
        Assert.Equal((0, false), (missing.Status, missing.IsSuccess));
        Assert.NotEmpty(missing.Error!);
    }

    [Fact]
    public void Nothing_is_sent_while_the_network_is_off_or_the_address_unsafe()
    {
        var asked = 0;
        _world.Network.Route("https://tables.example/", _ => { asked++; return WebAnswer.Of("1,2"); });
        Assert.Equal("1,2", Ask("https://tables.example/one").Text);

        _world.Network.IsOn = false;
        Assert.False(_world.Network.IsReachable);
        Assert.False(Ask("https://tables.example/one").IsSuccess);
        // The count is still 1, so the route was not asked while the network was off.
        Assert.Equal(1, asked);

        _world.Network.IsOn = true;
        // Plain http works for the local server in the other tests but is refused for this host,
        // even though a route exists for its https address.
        Assert.Contains("https", Ask("http://tables.example/one").Error);
        Assert.Contains("https", Ask("file:///etc/hostname").Error);
        Assert.False(_server.Pending());

        WebAnswer Ask(string address) => _world.Network.SendAndWait(new HttpRequestMessage(HttpMethod.Get, address));
    }

    [Theory]
    [InlineData("https://example.com/a b", true)]
    [InlineData("http://example.com", true)]
    [InlineData("example.com", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    public async Task Only_web_pages_are_opened(string address, bool opens) => Assert.Equal(opens, await _world.Device.Open(address));

    [Fact]
    public void Asking_twice_for_a_page_of_our_own_shows_it_once_until_it_is_closed()
    {
        _world.Enter();
        var shown = new List<TaskCompletionSource>();
        _world.Device.Route("https://help.invalid/", () =>
        {
            shown.Add(new());
            return shown[^1].Task;
        });

        Open();
        Open();
        // The route's task stands for the open page: it ends when the page is closed. Until then a
        // second request shows nothing new.
        Assert.Single(shown).SetResult();
        Open();

        Assert.Equal(2, shown.Count);

        void Open() => _world.Device.Open("https://help.invalid/").Forget();
    }

    /// <summary>Answers the next request and tells what it said.</summary>
    private Task<string> Answer(string answer) => Task.Run(() =>
    {
        using var caller = _server.AcceptTcpClient();
        using var stream = caller.GetStream();
        var heard = new StringBuilder();
        var buffer = new byte[4096];
        // Headers and form may arrive in separate pieces, so reading goes on until the text field
        // has come.
        while (!heard.ToString().Contains("text="))
            heard.Append(Encoding.UTF8.GetString(buffer, 0, stream.Read(buffer)));
        stream.Write(Encoding.UTF8.GetBytes(answer));
        return heard.ToString();
    });
}
