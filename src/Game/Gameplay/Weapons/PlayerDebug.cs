namespace Zorvel.Gameplay.Weapons;

/// <summary>Testers' switches for the hero's gun.</summary>
public sealed class PlayerDebug
{
    public bool AutoAttackEnabled { get; set; } = true;
    public bool ManualAttackEnabled { get; set; } = true;
    public bool ShotgunEnabled { get; set; } = true;
}
