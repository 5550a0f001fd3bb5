namespace Zorvel.Progress.Server;

/// <summary>The player's account with the platform's games service.</summary>
public interface IGamesAccount
{
    /// <summary>Whether he is signed in there.</summary>
    Task<bool> Authenticate();

    /// <summary>A code with which the game's server can ask the platform who he is. It is a secret, and good for one use.</summary>
    Task<string> RequestServerSideAccess();
}
