/*
 * Adds, claims and removes letters kept on the game's side; one overload of AddLetterReward takes
 * the id from the caller, and RemoveLetter goes by id alone.
 */
using Zorvel.Data;

namespace Zorvel.Progress.Server;

/// <summary>The letters that the game itself wrote to the player.</summary>
public interface ILocalLetterService
{
    event Action? OnDataUpdated;

    bool HasUnclaimedLetters { get; }
    List<LetterData> Letters { get; }
    LetterData AddLetterReward(RewardData rewards, string header, string description);
    LetterData AddLetterReward(string id, RewardData rewards, string header, string description);
    void ClaimLetter(LetterData letterData);
    void RemoveLetter(string? id);
    void ClearLetters();
}
