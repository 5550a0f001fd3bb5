using Nakama;
using Zorvel.Config;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Vexo;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The player's session on the game's server.</summary>
public interface ISessionService
{
    ISession? Session { get; }

    bool IsAvailable();

    /// <summary>Signs the player in, or gives up waiting for it; the resolver tells which of two accounts has come further.</summary>
    Task Initialize(ProgressResolverService progressResolverService);

    /// <summary>Makes a call with the session. If that or its account has gone, the player is signed in again and the call is made once more.</summary>
    Task<T> Call<T>(Func<IClient, ISession, Task<T>> call);

    /// <summary>For a session whose account is gone.</summary>
    void SignOut();
}

public sealed class SessionService(
    World world, IConfigService configService, ServerConfig serverConfig, DeviceIdService deviceIdService,
    IGamesAccount gamesAccount, VexoGamesServices publisher) : ISessionService
{
    internal const int Unauthorized = 401;

    private AuthorizationResolver? _authorization;
    private Task<ISession>? _renewal;

    public ISession? Session { get; private set; }

    public IClient? Client { get; private set; }

    public bool IsAvailable() => Session != null && configService.AuthorizationEnabled;

    public async Task Initialize(ProgressResolverService progressResolverService)
    {
        if (!configService.AuthorizationEnabled || Session != null)
            return;
        if (!await SignIn(progressResolverService).ForAWhile())
            Log.Authorization.Warn("Authorization timeout");
    }

    public async Task<T> Call<T>(Func<IClient, ISession, Task<T>> call)
    {
        if (Client is not { } client || Session is not { } session)
            throw new InvalidOperationException("Nobody is signed in.");
        try
        {
            if (!session.HasExpired(world.Clock.UtcNow.UtcDateTime))
                return await call(client, session);
        }
        catch (Exception refusal) when (refusal is LostAccountException or ApiResponseException { StatusCode: Unauthorized })
        {
        }
        return await call(client, await Renewed(session));
    }

    public void SignOut()
    {
        Session = null;
        world.Storage.Delete(DeviceIdAuthorization.SessionKey);
    }

    /// <summary>It goes on when start-up waits no longer.</summary>
    private async Task SignIn(ProgressResolverService progressResolverService)
    {
        try
        {
            if (!await NetworkConnection.CheckNetworkAvailable(VexoKitApp.Instance.RuntimeEndpoint))
                return;
            var client = Client = ClientFactory.CreateClient(world, serverConfig, publisher);
            _authorization = new AuthorizationResolver(
                client, new DeviceIdAuthorization(world, client, deviceIdService, publisher),
                new AndroidAuthorization(client, gamesAccount, publisher), progressResolverService);
            Session = await _authorization.ChooseSession();
            if (Session != null)
                VexoKit.trackEvent("nakama_token", Session.UserId);
        }
        catch (Exception error)
        {
            Log.Authorization.Error($"Authorization error {error.Message}");
        }
    }

    /// <summary>Calls that fail together share one new session.</summary>
    private Task<ISession> Renewed(ISession old)
    {
        if (Session is { } newer && newer != old)
            return Task.FromResult(newer);
        if (_renewal is not { IsCompleted: false })
            _renewal = Renew(old.UserId);
        return _renewal;
    }

    private async Task<ISession> Renew(string userId) =>
        Session = await _authorization!.RenewSession(userId) ?? throw new InvalidOperationException("The session could not be renewed.");
}

public static class ClientFactory
{
    /// <exception cref="InvalidOperationException">Keys and tokens would travel in the clear.</exception>
    public static IClient CreateClient(World world, ServerConfig serverConfig, VexoGamesServices publisher)
    {
        var server = serverConfig.ServerData();
        if (!Network.IsSafe(server.Address))
            throw new InvalidOperationException($"{server} is neither an https address nor one on this machine.");
        var adapter = new NetworkAdapter(world.Network, publisher.StorageWriteQuery);
        return new Client(server.Scheme, server.Host, server.Port, server.ServerKey, adapter, autoRefreshSession: false);
    }
}
