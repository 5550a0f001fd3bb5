using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

public sealed class DeviceIdService(World world) : IDeviceIdService
{
    private const string Key = "DeviceUniqueIdentifier";
    private const string Unknown = "n/a";

    public string GetId
    {
        get
        {
            if (!world.Storage.Has(Key))
                world.Storage.Set(Key, world.Device.Identifier is var known and not Unknown ? known : Guid.NewGuid().ToString());
            var id = world.Storage.GetText(Key);
            Log.Authorization.Info($"Device id: {id}");
            return id;
        }
    }
}
