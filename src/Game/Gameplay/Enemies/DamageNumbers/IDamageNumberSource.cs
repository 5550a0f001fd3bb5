namespace Zorvel.Gameplay.Enemies;

/// <summary>An enemy or boss whose hits show numbers.</summary>
public interface IDamageNumberSource
{
    DamageNumberEffect DamageNumberEffect { get; }
}
