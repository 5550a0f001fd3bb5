using Zorvel.Data;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Runs the boosters that the player buys in one mode, and knows what they cost and deal.</summary>
public interface IBoosterService : IBoosterDamage
{
    /// <summary>Whether a kind has a weapon left; for each kind that ever had one.</summary>
    event Action<BoosterType, bool>? OnBoosterAvailabilityUpdated;

    event Action<BoosterType>? OnBoosterActivated;

    /// <summary>Makes a weapon answer to a kind of booster.</summary>
    void Add(BoosterType boosterType, BaseBoosterComponent boosterComponent);

    /// <summary>Starts all weapons of the kind, which is paid for already, and ends with the last of them.</summary>
    Task ActivateBooster(BoosterType boosterType);

    Stat<float> GetPriceStat(BoosterType boosterType);

    /// <summary>In whole units of energy; halves go to the even one.</summary>
    int GetPriceStatValue(BoosterType boosterType);

    bool CanBuyBooster(BoosterType boosterType);

    bool AnyBoosterExist(BoosterType boosterType);

    void UpdateBoostersAvailability();

    void AddPriceModifier(BoosterType boosterType, IModifier<float> modifier);

    void AddDamageModifier(BoosterType boosterType, IModifier<float> modifier);

    /// <summary>Forgets the weapons and buffs of a battle; the next tower brings them again.</summary>
    void Cleanup();
}
