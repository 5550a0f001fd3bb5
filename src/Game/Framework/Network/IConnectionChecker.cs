namespace Zorvel.Framework.Network;

/// <summary>Tells the player about trouble with the connection.</summary>
public interface IConnectionChecker
{
    void ShowBadConnection();

    /// <summary>The game waits until he has read it.</summary>
    void ShowNoConnection();
}
