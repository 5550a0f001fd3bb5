using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>Tells this installation of the game from all others.</summary>
public sealed class DeviceIdService(World world)
{
    public const string Key = "DeviceUniqueIdentifier";
    private const string Unknown = "n/a";
    private const int LoggedSigns = 4;

    public string GetId
    {
        get
        {
            if (world.Storage.GetText(Key) == "")
                world.Storage.Set(Key, world.Device.Identifier is var known and not Unknown ? known : Guid.NewGuid().ToString());
            var id = world.Storage.GetText(Key);
            // Whoever knows all of it can sign in as the player.
            Log.Authorization.Info("Device id: {0}…", id[..Math.Min(LoggedSigns, id.Length / 4)]);
            return id;
        }
    }
}
