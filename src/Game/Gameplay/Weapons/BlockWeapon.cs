using Zorvel.Gameplay.Abilities;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A weapon on a block of the tower. The tower starts, stops and resets all of them together.</summary>
public abstract class BlockWeapon : Weapon
{
    public WeaponData WeaponData { get; private set; } = null!;

    public required WeaponType WeaponType { get; init; }

    /// <summary>The special attack that the player can buy for it.</summary>
    public BaseBoosterComponent? BoosterComponent => Get<BaseBoosterComponent>();

    public SortingGroupComponent SortingGroupComponent => Node.Need<SortingGroupComponent>();

    /// <summary>The tower that carries it.</summary>
    public Node? TowerTransform { get; private set; }

    public virtual void Init(WeaponData weaponData) => WeaponData = weaponData;

    public void SetTowerTransform(Node towerTrans) => TowerTransform = towerTrans;

    public abstract void OnGameStarted();

    public abstract void OnGameFinished();

    /// <summary>Begins to fire, and goes on until it is told to end.</summary>
    public abstract void StartAttackFlow();

    public abstract void EndAttackFlow();

    /// <summary>Returns to its rest aim.</summary>
    public abstract void ResetRotation();

    public virtual void StopSounds()
    {
    }
}
