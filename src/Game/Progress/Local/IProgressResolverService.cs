namespace Zorvel.Progress.Local;

/// <summary>Decides once a start with which copy of the player's state the game goes on.</summary>
public interface IProgressResolverService
{
    Task PickBestSaveBetweenLocalAndRemote();
}
