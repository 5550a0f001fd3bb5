namespace Zorvel.Progress.Server;

/// <summary>The letters that the game's server holds for the player.</summary>
public interface ICloudLetterService
{
    event Action? OnDataUpdated;

    bool IsInitialized { get; }
    bool HasUnclaimedLetters { get; }
    IReadOnlyList<LetterData> Letters { get; }
    Task RetrieveLetters();
    Task ClaimLetter(LetterData letterData);
}
