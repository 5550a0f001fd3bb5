using R3;
using Zorvel.Data;

namespace Zorvel.Offers.Boost;

/// <summary>The right to run battles faster: first for some minutes on trial, then for money and for good.</summary>
public interface IGameBoostService
{
    /// <summary>The boost has become the player's, on trial or paid.</summary>
    event Action? OnOfferBought;

    /// <summary>Raised with whether the trial is over, and with what is left of it.</summary>
    event Action<bool, TimeSpan>? OnTimerUpdated;

    /// <summary>Whether one of the speeds is chosen.</summary>
    bool IsSwitchedOn { get; }

    /// <summary>Whether the player holds the boost, on trial or paid.</summary>
    bool IsOfferActive();

    /// <summary>Whether trial time is left, begun or not. Never once the boost is paid.</summary>
    bool IsTrialActive();

    /// <summary>The chosen time scale; 1 while it is switched off.</summary>
    float CurrentSpeed();

    /// <summary>From off through all speeds and back to off.</summary>
    void NextStep();

    ShopData? GetShopData();

    /// <summary>Whether the player has come far enough for the button, the card and the popup.</summary>
    bool CanShowOffer();

    /// <summary>Whether he has also lost often enough at this level to be shown the button.</summary>
    bool CanTeachOffer();

    /// <summary>Whether the home screen is to remind him of it.</summary>
    bool CanShowOfferRepeated();

    /// <summary>Uses up trial time by the local clock, until none is left or the group is disposed.</summary>
    void RunUpdateTimer(CompositeDisposable disposable);

    /// <summary>Begins the trial, at the first speed.</summary>
    void ActivateOffer();

    /// <summary>Takes the boost away.</summary>
    void EndTrial();
}
