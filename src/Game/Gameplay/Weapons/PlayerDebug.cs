namespace Zorvel.Gameplay.Weapons;

/// <inheritdoc/>
public sealed class PlayerDebug : IPlayerDebug
{
    public bool AutoAttackEnabled { get; set; } = true;
    public bool ManualAttackEnabled { get; set; } = true;
    public bool ShotgunEnabled { get; set; } = true;
}
