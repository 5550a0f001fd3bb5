namespace Zorvel.Gameplay.Weapons;

/// <summary>The ways in which a rocket can fly.</summary>
public enum RocketFlightStrategy
{
    DefaultFlight = 0,
    BoosterFlight = 1,
    AfterHitLeft = 2,
    AfterHitUp = 3,
    AfterHitRight = 4,
}
