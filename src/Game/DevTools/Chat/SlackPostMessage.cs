namespace Zorvel.DevTools;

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
