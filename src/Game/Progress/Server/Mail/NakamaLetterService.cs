using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

public sealed class NakamaLetterService(ISessionService sessions, VexoGamesServices publisher) : INakamaLetterService
{
    public Task<IReadOnlyList<ILetter>?> ListLetters() => sessions.TryCall(LogLevel.Warn, "List letters: ", publisher.FetchLettersAsync);

    public Task ClaimLetter(string id) =>
        sessions.TrySend("Claim letter: ", (client, session) => publisher.ClaimLetterAsync(client, session, id));
}
