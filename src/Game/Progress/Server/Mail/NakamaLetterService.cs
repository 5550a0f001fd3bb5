using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The calls for the server's letters.</summary>
public sealed class NakamaLetterService(ISessionService sessions, VexoGamesServices publisher)
{
    /// <summary>None if the server could not be asked.</summary>
    public Task<IReadOnlyList<ILetter>?> ListLetters() => sessions.TryCall(LogLevel.Warn, "List letters: ", publisher.FetchLettersAsync);

    public Task ClaimLetter(string id) =>
        sessions.TrySend("Claim letter: ", (client, session) => publisher.ClaimLetterAsync(client, session, id));
}
