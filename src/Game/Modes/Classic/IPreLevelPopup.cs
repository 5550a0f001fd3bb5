namespace Zorvel.Modes.Classic;

/// <summary>Something that may come up on the home screen before the next level can be started. They come in the order in which they are bound.</summary>
public interface IPreLevelPopup
{
    /// <summary>Ends at once if nothing is due, else when the player has closed it.</summary>
    Task TryShow();
}
