namespace Zorvel.Data;

/// <summary>How the player's tower drives.</summary>
public sealed class BaseTowerConfig
{
    /// <summary>The force that pushes the tower on.</summary>
    public float moveSpeed;
}
