namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Throws a blade through the crowd.</summary>
public sealed class SawBoosterComponent : ThrowingBoosterComponent
{
    protected override IBoosterMechanism CreateMechanism() => new DoubleSawBoosterMechanism(MechanismData, Count, extraDamageFactor: 1);
}
