namespace Zorvel.DevTools;

/// <summary>The team's chat, to which testers post.</summary>
public sealed class ChatConfig
{
    public const string TokenVariable = "ZORVEL_CHAT_TOKEN";

    public static ChatConfig Instance => World.Current.Resources.Need<ChatConfig>("Builds/ChatConfig");

    /// <summary>Such as https://chat.example.</summary>
    public string Host { get; init; } = "";

    /// <summary>Receives files.</summary>
    public string ChanelId { get; init; } = "";

    /// <summary>Receives messages.</summary>
    public string ChanelName { get; init; } = "";

    /// <summary>A secret: it stands in no file of the game.</summary>
    [Newtonsoft.Json.JsonIgnore]
    public string AccessToken { get; init; } = Environment.GetEnvironmentVariable(TokenVariable) ?? "";

    /// <summary>Why nothing can be sent, if that is so.</summary>
    public string? Lack =>
        Host == "" ? "Nothing is sent: the build's settings name no chat host."
        : AccessToken == "" ? $"Nothing is sent: {TokenVariable} is not set."
        : null;

    public string AddressOf(string method) => $"{Host.TrimEnd('/')}/api/{method}";

    /// <summary>What came back, fit for the log even if it repeats the request.</summary>
    public string Quote(WebAnswer answer) => (answer.Content.Length > 0 ? answer.Text : answer.Error ?? "").Replace(AccessToken, "…");
}

public sealed class SlackPostMessage(World world)
{
    /// <summary>The game stands still for so long at most.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(3);

    /// <returns>What came of it, as the log has it.</returns>
    public string PostMessage(string text)
    {
        var chat = ChatConfig.Instance;
        if (chat.Lack is { } lack)
            return Tell(world.Log.Warning, lack);
        var form = new FormUrlEncodedContent([new("token", chat.AccessToken), new("channel", chat.ChanelName), new("text", text)]);
        var answer = world.Network.SendAndWait(new(HttpMethod.Post, chat.AddressOf("chat.postMessage")) { Content = form }, Limit);
        return Tell(answer.IsSuccess ? world.Log.Info : line => world.Log.Error(line), $"Slack: {chat.Quote(answer)}");
    }

    private static string Tell(Action<string> log, string line)
    {
        log(line);
        return line;
    }
}
