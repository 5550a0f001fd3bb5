namespace Zorvel.Gameplay.Weapons;

/// <summary>The way in which a gun fires. Buffs exchange it.</summary>
public interface IShootingMechanism
{
    /// <summary>At each physics step while the gun fires.</summary>
    void Update();

    /// <summary>When it begins to fire.</summary>
    void StartAttackFlow();
}
