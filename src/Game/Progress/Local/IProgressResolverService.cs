using Nakama;

namespace Zorvel.Progress.Local;

/// <summary>Decides once a start with which copy of the player's state the game goes on.</summary>
public interface IProgressResolverService
{
    /// <summary>Fails if an account cannot be read: taken for empty, it would lose its identity to the other for good.</summary>
    Task<bool> IsDeviceIdProgressBigger(IClient client, ISession deviceId, ISession social);

    Task PickBestSaveBetweenLocalAndRemote();
}
