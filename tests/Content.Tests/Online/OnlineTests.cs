using Newtonsoft.Json.Linq;
using Zorvel.Desktop.Server;

namespace Zorvel.Content.Tests.Online;

/// <summary>Two devices and one server.</summary>
public abstract class OnlineTests : IDisposable
{
    private protected OnlineTests() => (One, Other) = (new Device(Server), new Device(Server));

    private protected LocalServer Server { get; } = new(Device.AppKey);

    private protected Device One { get; }

    private protected Device Other { get; }

    /// <summary>In the first account; 0 while it has none.</summary>
    private protected int CloudLevel =>
        Server.State.Accounts[0].Objects.TryGetValue("battle_collcetion/battle_key", out var battle) ? (int)JObject.Parse(battle)["LevelShowNumber"]! : 0;

    public void Dispose()
    {
        One.Dispose();
        Other.Dispose();
    }

    private protected static bool Is(HttpRequestMessage request, string method, string path) =>
        request.Method.Method == method && request.RequestUri!.AbsolutePath.EndsWith(path);

    private protected void Refuse(string method, string path) =>
        Server.Interference = request => Is(request, method, path) ? WebAnswer.Of("""{"message":"Out of order"}""", 500) : null;
}
