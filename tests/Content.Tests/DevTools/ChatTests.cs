/*
 * Checks what the chat tools send and log, against a small HTTP server on this machine. The
 * constructor opens the listener and collects the log; Serve then registers the chat's
 * configuration and answers requests in the given order, noting each in _heard. Messages go out in
 * one blocking call, while a file upload is carried through by running the world's frames. After
 * each test Dispose checks that the token did not get into the log.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Newtonsoft.Json.Linq;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;

namespace Zorvel.Content.Tests.DevTools;

public sealed class ChatTests : IDisposable
{
    private const string Token = "a-secret-of-the-team";

    private readonly World _world = new(new WorldOptions { Scripted = true });
    private readonly HttpListener _listener = new();
    private readonly List<(string Path, string? Bearer, string Body)> _heard = [];
    private readonly List<string> _log = [];
    private readonly string _file = Path.Combine(Directory.CreateTempSubdirectory("chat-").FullName, "game.log");
    private readonly string _host;

    public ChatTests()
    {
        // Port 0 lets the system choose a free port. The listener must be closed again before
        // HttpListener can take that port over.
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            _host = $"http://{free.LocalEndpoint}";
        }
        _listener.Prefixes.Add($"{_host}/");
        _listener.Start();
        _world.Log.Written += line => _log.Add(line.Text);
        _world.Resources.Add("Builds/BuildInfoConfig", static () => new BuildInfoConfig { FullInfo = "Zorvel 9" });
        File.WriteAllText(_file, "all is well");
    }

    public void Dispose()
    {
        _listener.Close();
        _world.Dispose();
        Directory.Delete(Path.GetDirectoryName(_file)!, recursive: true);
        // Stands last, so that a failure here leaves the listener closed and the folder deleted.
        Assert.DoesNotContain(_log, static line => line.Contains(Token));
    }

    /// <summary>
    /// The token travels in the form here, not in a header, hence the null. The text is
    /// form-encoded as UTF-8: a line break becomes %0A, a space +, and ü %C3%BC. The service
    /// repeats the token in its answer, and the log must show "…" in its place.
    /// </summary>
    [Fact]
    public void A_message_arrives_as_a_form_and_the_answer_is_logged_without_the_token()
    {
        Serve((200, $"refused {Token}"));

        new SlackPostMessage(_world).PostMessage("two\nlines, süß");

        Assert.Equal([("/api/chat.postMessage", null, $"token={Token}&channel=qzr-logs&text=two%0Alines%2C+s%C3%BC%C3%9F")], _heard);
        Assert.Equal(["Slack: refused …"], _log);
    }

    [Fact]
    public void A_silent_service_holds_the_game_only_for_a_moment()
    {
        // Without answers the listener still accepts the connection but nobody replies, so the
        // call has to give up by itself.
        Serve();

        Assert.Contains("in time", new SlackPostMessage(_world).PostMessage("anybody?"));
    }

    [Theory]
    [InlineData(false, Token, "no chat host")]
    [InlineData(true, "", ChatConfig.TokenVariable)]
    public void Without_host_or_token_nothing_is_sent(bool hasHost, string token, string told)
    {
        _world.Resources.Add("Builds/ChatConfig", () => new ChatConfig { Host = hasHost ? _host : "", AccessToken = token });

        new SlackPostMessage(_world).PostMessage("hello");
        Upload();

        // PostMessage and the upload log one line each, and both must name what is lacking.
        Assert.Equal([true, true], _log.Select(line => line.Contains(told)));
    }

    [Fact]
    public void A_file_goes_in_three_steps()
    {
        Serve((200, Place), (200, "OK"), (200, """{"ok":true}"""));

        Upload();

        // The length is that of "all is well", 11 bytes. The upload asks by channel id, whereas a
        // message uses the channel's name.
        Assert.Equal(("/api/files.getUploadURLExternal", $"Bearer {Token}", "filename=game.log&channels=C1&length=11"), _heard[0]);
        // The second step goes to the address received in the first, and without the token.
        Assert.Equal(("/here", null), (_heard[1].Path, _heard[1].Bearer));
        Assert.Matches("(?s)name=file; filename=game.log.*all is well", _heard[1].Body);
        Assert.Equal(("/api/files.completeUploadExternal", $"Bearer {Token}"), (_heard[2].Path, _heard[2].Bearer));
        // Parsing and writing again removes differences in white space; the order of the
        // properties still counts.
        Assert.Equal(
            """{"files":[{"id":"F7"}],"channel_id":"C1","initial_comment":"Log: game.log\nBuild: Zorvel 9\nDevice model: n/a\nDevice name: n/a\n"}""",
            JObject.Parse(_heard[2].Body).ToString(Newtonsoft.Json.Formatting.None));
        Assert.Equal(["File uploaded successfully!", "Upload completed successfully."], _log);
    }

    /// <summary>
    /// A refusal, or an answer that is not JSON, ends the upload after one request. With null the
    /// first step succeeds and status 507 stops the second. The third answer is then left over.
    /// </summary>
    [Theory]
    [InlineData("""{"ok":false}""", 1, "Error fetching upload URL: {\"ok\":false}")]
    [InlineData("<html>", 1, "Error fetching upload URL: <html>")]
    [InlineData(null, 2, "Error uploading file: full")]
    public void A_step_that_fails_ends_the_upload(string? refusal, int requests, string told)
    {
        Serve((200, refusal ?? Place), (507, "full"), (200, """{"ok":true}"""));

        Upload();

        Assert.Equal((requests, told), (_heard.Count, Assert.Single(_log)));
    }

    private string Place => $$"""{"ok":true,"upload_url":"{{_host}}/here","file_id":"F7"}""";

    private void Upload()
    {
        var upload = new SlackPostFile(_world).PostFile(_file);
        // Frames are run until the task ends, 60 at most. It must end successfully even when the
        // service refuses, so a failure has to be logged and not thrown.
        for (var frames = 0; frames < 60 && !upload.IsCompleted; frames++)
            _world.Frame();
        Assert.True(upload.IsCompletedSuccessfully);
    }

    private void Serve(params (int Status, string Body)[] answers)
    {
        _world.Resources.Add("Builds/ChatConfig", () => new ChatConfig { Host = _host, AccessToken = Token, ChanelId = "C1", ChanelName = "qzr-logs" });
        // Runs beside the test, one request per answer. The request is noted before its answer is
        // sent, so a caller that has its answer finds it in _heard.
        _ = Task.Run(async () =>
        {
            foreach (var (status, body) in answers)
            {
                var call = await _listener.GetContextAsync();
                _heard.Add((call.Request.Url!.AbsolutePath, call.Request.Headers["Authorization"], await new StreamReader(call.Request.InputStream).ReadToEndAsync()));
                call.Response.StatusCode = status;
                call.Response.Close(Encoding.UTF8.GetBytes(body), willBlock: true);
            }
        });
    }
}
