using Nakama;

namespace Zorvel.Progress.Server;

/// <summary>The calls for the player's sections on the server.</summary>
public interface INakamaProgressService
{
    /// <summary>Writes the texts of sections in one call; tells whether the server has taken them.</summary>
    Task<bool> UploadProgress(IReadOnlyDictionary<ProgressType, string> sections);

    /// <summary>All that the signed-in player has there; none if the server could not be asked.</summary>
    Task<IReadOnlyDictionary<ProgressType, StorageObjectModel>?> LoadProgress();

    /// <summary>The same for any account. A failure is thrown.</summary>
    Task<IReadOnlyDictionary<ProgressType, StorageObjectModel>> LoadProgress(IClient client, ISession session);

    Task DeleteProgress();
}
