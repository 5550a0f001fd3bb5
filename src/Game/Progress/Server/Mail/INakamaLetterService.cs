namespace Zorvel.Progress.Server;

/// <summary>The calls for the server's letters.</summary>
public interface INakamaLetterService
{
    /// <summary>None if the server could not be asked.</summary>
    Task<IReadOnlyList<ILetter>?> ListLetters();

    Task ClaimLetter(string id);
}
