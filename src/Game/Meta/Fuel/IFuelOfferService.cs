using Zorvel.Data;

namespace Zorvel.Meta.Fuel;

/// <summary>
/// Fuel with gems, on sale in windows of time with a rest between them. Each window is a step dearer than the one before if the
/// player bought in that one, and a step cheaper if he did not.
/// </summary>
public interface IFuelOfferService
{
    /// <summary>What the running window sells; none between windows.</summary>
    ShopData? Product { get; }

    bool IsOfferActive();

    TimeSpan GetLeftTime();

    /// <summary>What a product of the offer holds.</summary>
    RewardData RewardsOf(ShopData product);

    /// <summary>Opens a window if the rest is over. None opens before the player has seen the kit.</summary>
    void TryActivateTimer();

    /// <summary>Shows all ways to more fuel; ends when that has closed.</summary>
    /// <param name="needPause">The game stands still behind it.</param>
    /// <param name="isForced">The player has not asked for it.</param>
    Task ShowOffersKitPanel(bool needPause, bool isForced);
}
