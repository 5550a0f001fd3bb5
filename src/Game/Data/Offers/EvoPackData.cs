/*
 * Tracks the evolution pack offer: its times, target, counters and the container of rewards on
 * offer. FirstInit sets the starting price tag once; the other fields keep their defaults until
 * callers write them.
 */
namespace Zorvel.Data;

/// <summary>Where the player stands in the evolution pack offer.</summary>
public sealed class EvoPackData
{
    public bool isInitialized;
    public bool isActivated;
    public DateTime nextAvailableTime;
    public DateTime expirationTime;
    public DateTime lastPurchaseDate;
    public WeaponType currentTargetWeaponType;
    public int proposedEvolutionIndex;
    public EvoPackOfferContainer? currentOfferContainer;
    public ShopData? currentTargetShopData;
    public ShopTag priceMultiplierTag;
    public int attemptsCounter;
    public int repeatAttemptsCounter;
    public int showCounterForBackStep;
    public int lastActivationLevelNumber;
    public bool needTryForceShowOnNextLevel;

    public void FirstInit()
    {
        // Makes repeated calls harmless; without it, a price tag that has since changed would fall
        // back to X1.
        if (isInitialized)
            return;

        priceMultiplierTag = ShopTag.X1;
        isInitialized = true;
    }
}

/// <summary>What one evolution pack holds and the products that sell it.</summary>
public sealed class EvoPackOfferContainer
{
    /// <summary>
    /// Starts empty rather than null, so a new container can be enumerated at once.
    /// </summary>
    public string[] LinkedProducts = [];
    public int GearsReward;
    public int DetailsReward;
    public int GemsReward;
}
