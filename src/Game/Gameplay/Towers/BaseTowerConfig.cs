namespace Zorvel.Gameplay.Towers;

/// <summary>How the player's tower drives, and the templates of chassis and block.</summary>
public sealed class BaseTowerConfig
{
    /// <summary>The force that pushes the tower on.</summary>
    public float moveSpeed;

    public string towerBase = "";
    public string block = "";
}
