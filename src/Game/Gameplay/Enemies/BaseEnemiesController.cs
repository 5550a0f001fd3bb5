using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Owns the enemies of the running level; everybody asks it about them.</summary>
public abstract class BaseEnemiesController
{
    private BuiltLevel? _level;

    /// <summary>When the level's enemies are beaten.</summary>
    public Action? OnCompleteAction { get; set; }

    /// <summary>Whether killed enemies drop coins.</summary>
    public bool CanSpawnCurrencyAfterKill { get; set; }

    /// <summary>What holds the player's tower up.</summary>
    public abstract StopData StopObject { get; }

    protected BuiltLevel Level => _level ?? throw new InvalidOperationException("The enemies have no level yet.");

    public void SetLevel(BuiltLevel level) => _level = level;

    /// <summary>Begins the fight; ends when the first enemies may come.</summary>
    public abstract Task Start();

    /// <summary>Once every physics step of a battle, and of the moments after a defeat.</summary>
    public abstract void Move();

    /// <summary>Lets the enemies attack what they reach.</summary>
    public abstract void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower);

    /// <summary>All that the player's weapons may aim at. The next call may fill the same list anew.</summary>
    public abstract IReadOnlyList<Healthable> GetAllEnemiesList();

    public abstract void ResetAttack();

    /// <summary>Every frame of a battle.</summary>
    public virtual void UpdateEffects()
    {
    }

    public virtual void SetSortingOrder()
    {
    }

    /// <summary>All stand like statues, or go on.</summary>
    public virtual void HoldBreath(bool isHeld)
    {
    }

    /// <summary>From now on, whoever is near a fallen hero or comes there stops and cheers.</summary>
    public virtual void CheerAt(Vector2 fallen)
    {
    }

    /// <summary>Ends the fight and takes its enemies away.</summary>
    public virtual void Stop()
    {
    }
}
