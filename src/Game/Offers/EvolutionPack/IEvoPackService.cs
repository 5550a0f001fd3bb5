using Zorvel.Data;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>Offers a player who seems stuck what one of his weapons lacks for its next evolution. Only the classic mode has it.</summary>
public interface IEvoPackService
{
    event Action? OnExpired;

    event Action? OnActivated;

    bool IsActivated { get; }

    /// <summary>At every start of a level.</summary>
    void AddAttempt();

    /// <summary>Begins an offer if one is due.</summary>
    /// <param name="rewardIndex">Chooses the bundle instead of the need, and replaces a running offer.</param>
    /// <param name="purchaseIndex">Chooses among the bundle's products instead of the price step.</param>
    void TryActivate(int rewardIndex = -1, int purchaseIndex = -1);

    void ResetAttempts();

    /// <summary>At a win: after some levels the next home screen tries an offer.</summary>
    void ResolveForceShowOnNextLevel();

    /// <summary>At a win: the player is not stuck, and a running offer ends.</summary>
    void ResetBeforeNextLevel();

    Task ActivateOfferDebug(int rewardIndex, int purchaseIndex);

    /// <summary>Shows the popup if it is due, and ends when that is gone.</summary>
    Task ProcessEvolutionOffer();

    /// <summary>Once after an activation and again after some attempts; a yes is used up.</summary>
    bool CanShowOffer();

    EvoPackData GetCurrentData();

    TimeSpan GetLeftTime();
}
