using Nakama;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>Decides with which account the player goes on, and ties both his identities to it.</summary>
public sealed class AuthorizationResolver(
    IClient client, DeviceIdAuthorization device, IAuthorization social, ProgressResolverService progressResolverService)
{
    public async Task<ISession?> ChooseSession()
    {
        Log.Authorization.Info("Create device session");
        var deviceIdSession = await device.CreateSession(createAccount: false);
        Log.Authorization.Info("Create social session");
        var socialSession = await social.CreateSession(createAccount: false);
        return (deviceIdSession, socialSession) switch
        {
            (not null, not null) => await ChooseOfTwo(deviceIdSession, socialSession),
            (not null, null) => await Linked(deviceIdSession, social, "SocialSession is not available"),
            (null, not null) => await Linked(socialSession, device, "If new device, but social acc exist"),
            (null, null) => await device.CreateSession(createAccount: true) is { } first ? await Linked(first, social, "1th launch") : null,
        };
    }

    /// <summary>
    /// A new session of the same account, by whichever identity still leads there, or of a new one if neither has any. Another account
    /// is left to the next start, which compares its progress with the device's.
    /// </summary>
    public async Task<ISession?> RenewSession(string userId)
    {
        var byDevice = await device.Authenticate(createAccount: false);
        var bySocial = IsOwn(byDevice) ? null : await social.CreateSession(createAccount: false);
        var session = IsOwn(bySocial) ? bySocial : byDevice ?? bySocial ?? await ChooseSession();
        return IsOwn(session) ? session : null;

        bool IsOwn(ISession? session) => session is { Created: true } || session?.UserId == userId;
    }

    private static async Task<ISession> Linked(ISession session, IAuthorization other, string reason)
    {
        Log.Authorization.Info(reason);
        await other.TryLink(session);
        return session;
    }

    private async Task<ISession> ChooseOfTwo(ISession deviceIdSession, ISession socialSession)
    {
        if (deviceIdSession.UserId == socialSession.UserId)
        {
            Log.Authorization.Info("DeviceIdSession and socialSession are same account");
            return deviceIdSession;
        }
        // A stored token may be rejected by now or outlive its account, and this choice is for good.
        if (await device.Authenticate(createAccount: false) is not { } renewed)
            return await Linked(socialSession, device, "If new device, but social acc exist");
        deviceIdSession = renewed;
        var isBigger = await progressResolverService.IsDeviceIdProgressBigger(client, deviceIdSession, socialSession);
        Log.Authorization.Info("Exists 2 accounts. DeviceID progress bigger = {0}", isBigger);
        var (kept, moved) = isBigger ? (deviceIdSession, social) : (socialSession, device);
        await moved.TryForceLinkTo(kept);
        return kept;
    }
}

/// <summary>One identity under which the server may know the player. Refusals are logged and never thrown.</summary>
public interface IAuthorization
{
    /// <summary>None if the identity has no account and none is to be made, or the server cannot be asked.</summary>
    Task<ISession?> CreateSession(bool createAccount);

    /// <summary>Adds the identity to an account.</summary>
    Task TryLink(ISession linkToSession);

    /// <summary>Takes the identity away from its own account for that.</summary>
    Task TryForceLinkTo(ISession linkToSession);
}
