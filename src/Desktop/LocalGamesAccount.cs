using Zorvel.Progress.Server;

namespace Zorvel.Desktop;

/// <summary>Desktops have no games account, so nobody is signed in to one, unless a test gives a code.</summary>
public sealed class LocalGamesAccount : IGamesAccount
{
    public string Code { get; set; } = "";

    public Task<bool> Authenticate() => Task.FromResult(Code != "");

    public Task<string> RequestServerSideAccess() => Task.FromResult(Code);
}
