using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>Tells this installation of the game from all others. Whoever knows the id can sign in as the player.</summary>
public sealed class DeviceIdService(World world)
{
    public const string Key = "DeviceUniqueIdentifier";
    private const string Unknown = "n/a";
    private const int LoggedSigns = 4;

    private readonly SpareIdentity _spare = new(world.Options.UserFolder, world.DataFolder.Path);
    private string? _makeshift;
    private bool _isKept;

    public string GetId
    {
        get
        {
            var id = world.Storage.GetText(Key) is { Length: > 0 } stored ? Kept(stored) : _makeshift ?? Find();
            Log.Authorization.Info("Device id: {0}…", id[..Math.Min(LoggedSigns, id.Length / 4)]);
            return id;
        }
    }

    /// <summary>Tells the device from others without giving its id away.</summary>
    public string Trace => Checksum.Of(GetId);

    /// <summary>The next start is another player's.</summary>
    public void Forget()
    {
        world.Storage.Delete(Key);
        world.Log.Guard(_spare, spare => spare.Write(NewId()));
    }

    private string Find()
    {
        try
        {
            var id = _spare.Read() ?? NewId();
            world.Storage.Set(Key, id);
            return Kept(id);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // It may be readable again at the next start, and must be the player's then.
            Log.Authorization.Warn("The id beside the save cannot be read: {0}", error.Message);
            return _makeshift = NewId();
        }
    }

    private string NewId() => world.Device.Identifier is var known and not Unknown ? known : Guid.NewGuid().ToString();

    private string Kept(string id)
    {
        if (!_isKept)
            world.Log.Guard(_spare, spare => spare.Write(id));
        _isKept = true;
        return id;
    }
}

/// <summary>A copy of the id outside the data folder, so that a player whose save is lost finds his account again.</summary>
/// <param name="userFolder">Where programs keep what belongs to their user; without one there is no copy.</param>
/// <param name="dataFolder">Each has an id of its own.</param>
internal sealed class SpareIdentity(string userFolder, string dataFolder)
{
    /// <summary>On some systems the saves lie in the same place in a folder "Zorvel", which players delete.</summary>
    private const string FolderName = "Zorvel players";

    private readonly SparedFile? _file = userFolder == "" || dataFolder == ""
        ? null
        : new DataFolder(Path.Combine(userFolder, FolderName)).FileOf($"{NameOf(dataFolder)}.txt", static text => text != "");

    /// <summary>None if there is none, or only rubbish.</summary>
    /// <exception cref="IOException">There is one that the disk does not give out now.</exception>
    public string? Read() => _file?.Read() == FileCondition.Unreadable ? throw new IOException($"{this} cannot be read.") : _file?.Text;

    public void Write(string id)
    {
        if (Read() != id)
            _file?.Write(id);
    }

    public override string ToString() => "The copy of the player's id";

    private static string NameOf(string dataFolder)
    {
        var path = Path.TrimEndingDirectorySeparator(dataFolder);
        return Checksum.Of(OperatingSystem.IsWindows() ? path.ToUpperInvariant() : path);
    }
}
