namespace Zorvel.Progress.Server;

/// <summary>Tells this installation of the game from all others.</summary>
public interface IDeviceIdService
{
    string GetId { get; }
}
