namespace Zorvel.Ui.Battle;

/// <summary>Announces the boss of a classic level with a sound, a theme and a banner.</summary>
public interface IBossComingPanelController
{
    /// <summary>Ends when the banner begins.</summary>
    Task Show();
}
