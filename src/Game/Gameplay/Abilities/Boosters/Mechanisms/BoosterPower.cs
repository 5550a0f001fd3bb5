namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>What a thrown thing deals with its hit; a plasma shell also with each tick of its acid and with each flying bubble.</summary>
public readonly record struct BoosterPower(float Attack, float Acid = 0, float FlyBubble = 0);
