namespace Zorvel.Services.Currencies;

/// <summary>Decides which hits on an enemy tower pay coins.</summary>
public interface IInLevelCoinsForTowerDamage
{
    /// <summary>How often the hit pays.</summary>
    int Resolve(float damage);

    /// <summary>Another tower begins.</summary>
    void Reset();
}
