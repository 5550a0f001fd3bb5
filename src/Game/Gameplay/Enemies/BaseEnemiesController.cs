using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Owns the enemies of the running level; everybody asks it about them.</summary>
public abstract class BaseEnemiesController
{
    /// <summary>When the level's enemies are beaten.</summary>
    public Action? OnCompleteAction { get; set; }

    /// <summary>What holds the player's tower up.</summary>
    public abstract StopData StopObject { get; }

    /// <summary>Once every physics step of a battle.</summary>
    public abstract void Move();

    /// <summary>Lets the enemies attack what they reach.</summary>
    public abstract void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower);

    /// <summary>A new list of all that the player's weapons may aim at.</summary>
    public abstract List<Healthable> GetAllEnemiesList();

    public abstract void ResetAttack();

    public virtual void UpdateEffects()
    {
    }

    public virtual void SetSortingOrder()
    {
    }
}
