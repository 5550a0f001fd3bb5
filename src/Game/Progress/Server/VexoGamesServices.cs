using System.Text;
using Nakama;
using Newtonsoft.Json;
using Zorvel.Framework.Vexo;

namespace Zorvel.Progress.Server;

/// <summary>The publisher's own paths on the game's server. A server that lacks them answers 404.</summary>
public sealed class VexoGamesServices(World world, DeviceIdService deviceIdService)
{
    private const string NoProofs = """{"playerId":null,"bundleId":null,"timestampSeconds":null,"salt":null,"signature":null,"publicKeyUrl":null}""";

    private readonly NetworkAdapter _adapter = new(world.Network);

    /// <summary>What the publisher wants to know with each write to the storage. The game counts neither level nor time for him.</summary>
    public string StorageWriteQuery =>
        $"idfa=&device_id={deviceIdService.Trace}&app_key={Escape(AppKey)}&build_version={Escape(world.Device.AppVersion)}&level=0&ptime=0";

    private static string AppKey =>
        VexoKitApp.Instance.AppKey is { Length: > 0 } key ? key : throw new InvalidOperationException("AppKey is null or empty.");

    /// <summary>
    /// Moves an identity, "device" or "google", to the account of the session. The server looks for the id in the address and
    /// nowhere else: this is the only one that names it.
    /// </summary>
    public Task ForceLinkAsync(IClient client, ISession session, string serviceName, string serviceId)
    {
        ArgumentException.ThrowIfNullOrEmpty(serviceId);
        return Send(client, session, "POST", $"login/force_link?serviceName={Escape(serviceName)}&serviceId={Escape(serviceId)}", NoProofs);
    }

    public async Task<IReadOnlyList<ILetter>> FetchLettersAsync(IClient client, ISession session) =>
        JsonConvert.DeserializeObject<List<LetterModel>>(await Send(client, session, "GET", "mails/list?version=1&versions=1")) ?? [];

    public Task ClaimLetterAsync(IClient client, ISession session, string id)
    {
        // Dots alone are steps in a path, escaped or not.
        ArgumentException.ThrowIfNullOrEmpty(id.Trim('.'), nameof(id));
        return Send(client, session, "PUT", $"mails/{Escape(id)}/claimed");
    }

    private static string Escape(string text) => Uri.EscapeDataString(text);

    private Task<string> Send(IClient client, ISession session, string method, string path, string? body = null) => _adapter.SendAsync(
        method,
        new Uri(new UriBuilder(client.Scheme, client.Host, client.Port).Uri, $"/api/{Escape(AppKey)}/v1/{path}"),
        new Dictionary<string, string> { ["Authorization"] = $"Bearer {session.AuthToken}" },
        body == null ? null : Encoding.UTF8.GetBytes(body),
        client.Timeout);
}
