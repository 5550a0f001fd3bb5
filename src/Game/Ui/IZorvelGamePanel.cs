namespace Zorvel.Ui;

/// <summary>What the player sees and touches during a battle.</summary>
public interface IZorvelGamePanel
{
    IPlayerAttackInputArea PlayerAttackInputArea { get; }

    /// <summary>Shows or hides the bar with counters and progress.</summary>
    void TopUIVisible(bool isVisible);
}
