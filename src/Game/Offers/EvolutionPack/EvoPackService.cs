using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Energy;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>Offers a player who seems stuck what one of his weapons lacks for its next evolution. Only the classic mode has it.</summary>
public sealed class EvoPackService(
    World world, IConfigService config, IShopProgress shopProgress, GeneralProgressService progress, ScopeTimers timers, OfferPopups popups,
    EvoWeaponService weapons, ResourceSpawnService energy, EvoPackBundles bundles)
    : IPurchaseGrant, IInitializable
{
    private const float ExpirySeconds = 1;

    private bool _canShowAfterActivation;

    public event Action? OnExpired;

    public event Action? OnActivated;

    /// <summary>A damaged save may have lost what the pack holds; then there is none.</summary>
    public bool IsActivated => Data is { isActivated: true, currentOfferContainer: not null, currentTargetShopData: not null };

    private EvoPackData Data => shopProgress.Model.EvoPackData;

    private EvoPackParam Param => config.EvoPackOfferConfig.Param;

    private DateTime Now => world.Clock.Now;

    private bool IsValidLevel => progress.LevelShowNumber > Param.StartAtLevel;

    private bool IsRepeatDue => Data.repeatAttemptsCounter >= Param.AttemptsToRepeatShow;

    private bool SeemsStuck =>
        Data.attemptsCounter >= Param.AttemptsCountToActivate
        || (weapons.IsMaxBuildForActivateEvolutionPack() && energy.ResourceRefillSpeedPerSecond >= Param.EnergyValueToActivate);

    public void Initialize()
    {
        CheckForExpire();
        timers.Every(ExpirySeconds, () =>
        {
            if (IsActivated)
                CheckForExpire();
        });
    }

    public EvoPackData GetCurrentData() => Data;

    public TimeSpan GetLeftTime() => Data.expirationTime - Now;

    /// <summary>At every start of a level.</summary>
    public void AddAttempt()
    {
        if (!IsValidLevel)
            return;
        if (IsActivated)
            Data.repeatAttemptsCounter++;
        else
            Data.attemptsCounter++;
        Save();
    }

    public Task ActivateOfferDebug(int rewardIndex, int purchaseIndex)
    {
        TryActivate(rewardIndex, purchaseIndex);
        return ProcessEvolutionOffer();
    }

    /// <summary>Begins an offer if one is due.</summary>
    /// <param name="rewardIndex">Chooses the bundle instead of the need, and replaces a running offer.</param>
    /// <param name="purchaseIndex">Chooses among the bundle's products instead of the price step.</param>
    public void TryActivate(int rewardIndex = -1, int purchaseIndex = -1)
    {
        if (!IsValidLevel || (IsActivated && rewardIndex < 0))
            return;
        Data.FirstInit();
        CheckForBackStep();
        var isPlanned = Data.needTryForceShowOnNextLevel;
        Data.needTryForceShowOnNextLevel = false;
        Save();
        if (Now >= Data.nextAvailableTime && (isPlanned || SeemsStuck))
            Activate(weapons.ResolveWeaponForEvolutionPack(), rewardIndex, purchaseIndex);
    }

    /// <summary>Once after an activation and again after some attempts.</summary>
    public bool CanShowOffer() => IsValidLevel && (IsRepeatDue || _canShowAfterActivation);

    /// <summary>The popup comes, and is not due any more.</summary>
    public void UseShowing()
    {
        if (!IsRepeatDue)
        {
            _canShowAfterActivation = false;
            return;
        }
        Data.repeatAttemptsCounter = 0;
        Save();
    }

    /// <summary>At a win: after some levels the next home screen tries an offer.</summary>
    public void ResolveForceShowOnNextLevel()
    {
        var level = progress.LevelShowNumber;
        if (!IsValidLevel || !Param.PredictedLevelsToActivate.Contains(level) || level == Data.lastActivationLevelNumber)
            return;
        Data.needTryForceShowOnNextLevel = true;
        Save();
    }

    /// <summary>At a win: the player is not stuck, and a running offer ends.</summary>
    public void ResetBeforeNextLevel()
    {
        ResetAttempts();
        if (!IsActivated)
            return;
        Data.expirationTime = Now.AddSeconds(-1);
        CheckForExpire();
    }

    public bool Grants(ShopType type) => type == ShopType.EvoPackOffer;

    /// <summary>The bundle is the one that was paid for, whichever is on offer by now, if any.</summary>
    public Goods Grant(Purchase purchase)
    {
        var productId = purchase.Product.ProductId;
        var bundle = Data.currentOfferContainer is { } offered && offered.LinkedProducts.Contains(productId) ? offered : bundles.SoldAs(productId);
        var weapon = new[] { Data.currentTargetWeaponType, weapons.ResolveWeaponForEvolutionPack() }
            .FirstOrDefault(static type => type != WeaponType.None, WeaponType.MachineGun);
        Data.FirstInit();
        Data.priceMultiplierTag = Data.priceMultiplierTag == ShopTag.X1 ? ShopTag.X1_5 : ShopTag.X2;
        (Data.lastPurchaseDate, Data.nextAvailableTime) = (Now, Now.AddHours(Param.AdditionalDelayAfterPurchase));
        (Data.isActivated, Data.showCounterForBackStep, Data.repeatAttemptsCounter) = (false, 0, 0);
        return new(EvoPackBundles.RewardsOf(bundle, weapon));
    }

    /// <summary>Shows the popup if it is due, and ends when that is gone.</summary>
    public Task ProcessEvolutionOffer()
    {
        if (!IsActivated || !CanShowOffer())
            return Task.CompletedTask;
        UseShowing();
        return popups.Show<EvoPackOfferPanel>(PanelName.EvoPackOfferPanel, byPlayer: false);
    }

    private void ResetAttempts()
    {
        if (!IsValidLevel)
            return;
        Data.attemptsCounter = Data.repeatAttemptsCounter = 0;
        Save();
    }

    private void Activate(WeaponType weapon, int rewardIndex, int purchaseIndex)
    {
        if (bundles.Choose(weapon, rewardIndex, out var evolutionIndex) is not { } bundle)
            return;
        Data.currentTargetShopData = bundles.ProductOf(bundle, Data.priceMultiplierTag, purchaseIndex);
        (Data.currentTargetWeaponType, Data.proposedEvolutionIndex, Data.currentOfferContainer) = (weapon, evolutionIndex, bundle);
        (Data.expirationTime, Data.nextAvailableTime) = (Now.AddHours(Param.OfferValidityPeriod), Now.AddHours(Param.ShowNextDelay));
        (Data.isActivated, Data.lastActivationLevelNumber) = (true, progress.LevelShowNumber);
        Data.showCounterForBackStep++;
        Save();
        _canShowAfterActivation = true;
        OnActivated?.Invoke();
    }

    /// <summary>The price falls a step for a player who has let enough offers and time pass.</summary>
    private void CheckForBackStep()
    {
        if (Data.priceMultiplierTag == ShopTag.X1
            || (Now - Data.lastPurchaseDate).TotalHours < Param.TimingForBackStep || Data.showCounterForBackStep < Param.CountForBackStep)
            return;
        Data.priceMultiplierTag = Data.priceMultiplierTag == ShopTag.X2 ? ShopTag.X1_5 : ShopTag.X1;
        (Data.lastPurchaseDate, Data.showCounterForBackStep) = (Now, 0);
    }

    /// <summary>Without a running offer it only forgets the attempts.</summary>
    private void CheckForExpire()
    {
        if (Now < Data.expirationTime)
            return;
        Data.isActivated = false;
        ResetAttempts();
        Save();
        OnExpired?.Invoke();
    }

    private void Save() => shopProgress.SaveData(true);
}

/// <summary>Binds the evolution pack.</summary>
public sealed class EvoPackInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<EvoWeaponService>();
        container.Bind<EvoPackBundles>();
        container.Bind<EvoPackService>();
    }
}
