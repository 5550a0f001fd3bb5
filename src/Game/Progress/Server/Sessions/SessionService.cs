using Nakama;
using Zorvel.Config;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Vexo;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

public sealed class SessionService(
    World world, IConfigService configService, ServerConfig serverConfig, DeviceIdService deviceIdService,
    IGamesAccount gamesAccount, VexoGamesServices publisher) : ISessionService
{
    private const int Unauthorized = 401;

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
        catch (ApiResponseException refusal) when (refusal.StatusCode == Unauthorized)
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
