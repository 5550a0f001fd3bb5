namespace Zorvel.Gameplay.Abilities.Energy;

/// <summary>What the levels of energy production cost and bring.</summary>
public interface IEnergyService
{
    /// <summary>The coins that lead from this level to the next.</summary>
    long GetCurrentPrice(int level);

    float GetEnergyPerSec(int level);
}
