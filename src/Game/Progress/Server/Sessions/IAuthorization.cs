using Nakama;

namespace Zorvel.Progress.Server;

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
