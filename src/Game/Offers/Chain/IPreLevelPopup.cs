namespace Zorvel.Offers;

/// <summary>Something that may come up on the home screen before the next level can be started. To be bound is enough to be asked.</summary>
public interface IPreLevelPopup
{
    PopupStep Step { get; }

    /// <summary>Ends at once if nothing is due, else when the next one may come.</summary>
    Task TryShow();
}
