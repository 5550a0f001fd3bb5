namespace Zorvel.Gameplay.Stats;

/// <summary>The groups of modifiers, in the order in which they apply.</summary>
public enum ModifierType
{
    Flat = 0,
    Multiply = 1,
    Replace = 2,
}
