namespace Zorvel.Services.App;

/// <summary>Asks the player to update the game when its version is too old or a better one is recommended.</summary>
public interface IAppService
{
    /// <summary>Completes when nothing is to be asked, or the player has answered.</summary>
    Task CheckNewVersion();

    /// <summary>Writes the letter with the gift for updating.</summary>
    void CreateNewVersionLetter();
}
