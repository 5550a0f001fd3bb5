namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Sends a wall of current down the road.</summary>
public sealed class ShockerBoosterComponent : ThrowingBoosterComponent
{
    protected override IBoosterMechanism CreateMechanism() => new MultipleShockerBoosterMechanism(MechanismData, extraDamageFactor: 1);
}
