using Zorvel.Data;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>Reads from the player's tower what an evolution pack would be good for.</summary>
public interface IWeaponDeterminationService
{
    /// <summary>The medium or far weapon of the level's kit that he relies on most; none if the kit has neither.</summary>
    WeaponType ResolveWeaponForEvolutionPack();

    /// <summary>Whether the tower is full, one of its blocks at its best, and no weapon's next evolution open.</summary>
    bool IsMaxBuildForActivateEvolutionPack();
}
