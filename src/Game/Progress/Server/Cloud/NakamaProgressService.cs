using Nakama;
using Zorvel.Config;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The calls for the player's sections on the server.</summary>
public sealed class NakamaProgressService(World world, IConfigService configService, ISessionService sessions)
{
    private const int OwnerOnly = 1;

    /// <summary>Writes the texts of sections in one call; tells whether the server has taken them.</summary>
    public async Task<bool> UploadProgress(IReadOnlyDictionary<ProgressType, string> sections)
    {
        IApiWriteStorageObject[] objects = [.. sections.OrderBy(static section => section.Key).Select(ToObject)];
        var answer = await sessions.TryCall(LogLevel.Warn, "Upload progress: ", (client, session) => client.WriteStorageObjectsAsync(session, objects));
        return answer?.Acks.Count() == objects.Length;
    }

    /// <summary>All that the signed-in player has there; none if the server could not be asked.</summary>
    public Task<IReadOnlyDictionary<ProgressType, StorageObjectModel>?> LoadProgress() =>
        sessions.TryCall(LogLevel.Warn, "Load progress: ", LoadProgress);

    /// <summary>The same for any account. A failure is thrown.</summary>
    public async Task<IReadOnlyDictionary<ProgressType, StorageObjectModel>> LoadProgress(IClient client, ISession session) =>
        (await client.ReadStorageObjectsAsync(session, [.. IdsOf(session)])).Objects
            .Where(static stored => !string.IsNullOrEmpty(stored?.Value))
            .ToDictionary(static stored => ProgressExtensions.GetProgressType(stored.Collection), static stored => new StorageObjectModel(stored.Value, stored.Version));

    public async Task DeleteProgress()
    {
        if (!configService.StorageEnabled || !sessions.CanCall())
            return;
        Log.Progress.Info("Start delete progress.");
        if (await sessions.TrySend("Error delete progress: ", DeleteStored))
            Log.Progress.Info("End delete progress.");
    }

    /// <summary>The server refuses the whole call if one of the objects is missing.</summary>
    private static async Task DeleteStored(IClient client, ISession session)
    {
        var stored = (await client.ReadStorageObjectsAsync(session, IdsOf(session))).Objects
            .Select(static stored => new StorageObjectId { Collection = stored.Collection, Key = stored.Key, UserId = stored.UserId });
        await client.DeleteStorageObjectsAsync(session, [.. stored]);
    }

    private static StorageObjectId[] IdsOf(ISession session) =>
    [
        .. ProgressExtensions.Sections.Select(section =>
            new StorageObjectId { Collection = section.GetCollection(), Key = section.GetKey(), UserId = session.UserId }),
    ];

    private WriteStorageObject ToObject(KeyValuePair<ProgressType, string> section) => new()
    {
        Collection = section.Key.GetCollection(),
        Key = section.Key.GetKey(),
        Value = section.Value,
        Version = world.Storage.GetText(section.Key.GetObjectVersionKey()),
        PermissionRead = OwnerOnly,
        PermissionWrite = OwnerOnly,
    };
}
