/*
 * Signs the player in by device id and stores the token, so that a later start can go on without
 * asking the server. CreateSession tries Restore first and falls back to Authenticate, which
 * stores the token together with the Issuer it belongs to. Restore accepts a token only under the
 * same Issuer. A failed sign-in is logged and answered with null, and Tell adds a notice for the
 * player in certain cases.
 */
using Nakama;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Startup;

namespace Zorvel.Progress.Server;

public sealed class DeviceIdAuthorization(World world, IClient client, DeviceIdService deviceIdService, VexoGamesServices publisher)
    : IAuthorization
{
    public const string SessionKey = "SessionKey";

    private const string IssuerKey = "SessionServer";
    private const int NoAccount = 404;
    private const int Banned = 403;

    /// <summary>
    /// A stored token is of no use to another server, and none of its business. Nor does it serve another identity: the player's
    /// own may come back after a start that could not read it.
    /// </summary>
    private string Issuer => $"{client.Scheme}://{client.Host}:{client.Port} {deviceIdService.Trace}";

    /// <summary>
    /// A restored session is checked only against the local clock. Callers that need the server's
    /// word, as AuthorizationResolver does before choosing between two accounts, call Authenticate
    /// directly.
    /// </summary>
    public async Task<ISession?> CreateSession(bool createAccount) => Restore() ?? await Authenticate(createAccount);

    /// <summary>Asks the server, whatever token is stored.</summary>
    public async Task<ISession?> Authenticate(bool createAccount)
    {
        // Removed before the request, so that a failed attempt leaves no old token for Restore to
        // pick up.
        world.Storage.Delete(SessionKey);
        try
        {
            var session = await client.AuthenticateDeviceAsync(deviceIdService.GetId, create: createAccount);
            world.Storage.Set(SessionKey, session.AuthToken);
            world.Storage.Set(IssuerKey, Issuer);
            return session;
        }
        catch (Exception error)
        {
            // Every first start asks in vain.
            Tell(error);
            // A 404 is expected when no account was to be made, so it is logged as Info; the same
            // status with createAccount set is a warning.
            var level = !createAccount && error is ApiResponseException { StatusCode: NoAccount } ? LogLevel.Info : LogLevel.Warn;
            Log.Authorization.Log(level, "DeviceIdAuthorization: create session => {0}", [error.Message]);
            return null;
        }
    }

    public Task TryLink(ISession linkToSession) =>
        Log.Authorization.Try("DeviceIdAuthorization: try link => ", () => client.LinkDeviceAsync(linkToSession, deviceIdService.GetId));

    public Task TryForceLinkTo(ISession linkToSession)
    {
        // The stored token belongs to the account that the device is leaving. Without it, the next
        // CreateSession asks the server and gets the account now linked.
        world.Storage.Delete(SessionKey);
        return Log.Authorization.Try(
            "DeviceIdAuthorization: force link => ", () => publisher.ForceLinkAsync(client, linkToSession, "device", deviceIdService.GetId));
    }

    /// <summary>What will not pass by itself the player must hear of.</summary>
    private void Tell(Exception error)
    {
        // Other failures, such as a 404 or a timeout, match no arm and add no notice.
        var notice = error switch
        {
            ApiResponseException { StatusCode: SessionService.Unauthorized } => Notices.ServerKeyWrong,
            ApiResponseException { StatusCode: Banned } => Notices.AccountBanned,
            HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError } => Notices.ServerUntrusted,
            _ => null,
        };
        if (notice != null)
            Notices.Of(world).Add(notice, client.Host);
    }

    private ISession? Restore()
    {
        // A changed port or another device id alters Issuer, and the token is then passed over
        // even if it has not expired.
        if (world.Storage.GetText(IssuerKey) != Issuer || world.Storage.GetText(SessionKey) is not { Length: > 0 } token)
            return null;
        try
        {
            var session = Session.Restore(token);
            // An expired token is not deleted here; CreateSession goes on to Authenticate, which
            // does that.
            if (session.HasExpired(world.Clock.UtcNow.UtcDateTime))
                return null;
            Log.Authorization.Info("Session was restored");
            return session;
        }
        catch (Exception error)
        {
            Log.Authorization.Error("DeviceIdAuthorization: session restore => {0}", error.Message);
            return null;
        }
    }
}
