namespace Zorvel.Progress.Server;

/// <summary>The letters that the game's server holds for the player.</summary>
public interface ICloudLetterService
{
    event Action? OnDataUpdated;

    bool IsInitialized { get; }
    bool HasUnclaimedLetters { get; }
    IReadOnlyList<LetterData> Letters { get; }
    Task RetrieveLetters();
    /// <summary>To be called in the frame in which the letter pays. It never comes again, whatever the server answers.</summary>
    Task ClaimLetter(LetterData letterData);
}
