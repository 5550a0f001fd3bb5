namespace Zorvel.Gameplay.Weapons;

/// <summary>Testers' switches for the hero's gun.</summary>
public interface IPlayerDebug
{
    bool AutoAttackEnabled { get; set; }
    bool ManualAttackEnabled { get; set; }
    bool ShotgunEnabled { get; set; }
}
