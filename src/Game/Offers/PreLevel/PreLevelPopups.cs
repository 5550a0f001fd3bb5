using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Meta;
using Zorvel.Meta.Fuel;
using Zorvel.Meta.Profile;
using Zorvel.Offers.Boost;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Offers.StarterPack;
using Zorvel.Offers.Tickets;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Offers;

/// <summary>Binds the popups that come by themselves before a classic level, and the chain in which they come.</summary>
public sealed class PreLevelPopupsInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<RateUsPopup>();
        container.Bind<ExperiencePopup>();
        container.Bind<EvolutionPackPopup>();
        container.Bind<NoAdsTicketsPopup>();
        container.Bind<TicketsPopup>();
        container.Bind<StarterPackPopup>();
        container.Bind<EmptyTankPopup>();
        container.Bind<GameBoostPopup>();
        container.Bind<PopupChain>();
    }
}

public sealed class RateUsPopup(RateUsService rateUs) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.RateUs;

    public Task TryShow() => rateUs.TryShowAfterStageCompleted();
}

/// <summary>Pays the profile levels that are still owed.</summary>
public sealed class ExperiencePopup(ExpPopupService experience) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.Experience;

    public Task TryShow() => experience.TryShowExpPopup();
}

public sealed class EvolutionPackPopup(EvoPackService pack) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.EvolutionPack;

    public Task TryShow()
    {
        pack.TryActivate();
        return pack.ProcessEvolutionOffer();
    }
}

/// <summary>Brings an offer of tickets before every other level to a player who has none.</summary>
public abstract class BaseTicketsPopup(BaseTicketsPanelController tickets, GeneralProgressService progress) : IPreLevelPopup
{
    public PopupStep Step => tickets.Step;

    protected GeneralProgressService Progress => progress;

    /// <summary>Whether the level before which the player stands has a popup left.</summary>
    protected virtual bool HasTurnBeforeLevel => progress.LevelShowNumber % 2 == 0 && Data.lastShowedLevel != progress.LevelShowNumber;

    private TicketsOfferRecord Data => tickets.Offer.CurrentData;

    public Task TryShow()
    {
        if (!tickets.IsPopupAvailable || !HasTurnBeforeLevel)
            return Task.CompletedTask;
        UseTurn();
        tickets.Offer.Save();
        return tickets.Open(byPlayer: false);
    }

    protected virtual void UseTurn() => Data.lastShowedLevel = progress.LevelShowNumber;
}

/// <summary>Also comes once in the first level, to a player who has got far in it.</summary>
public sealed class NoAdsTicketsPopup(NoAdsTicketsOfferPanelController tickets, NoAdsTicketsOfferService offer, GeneralProgressService progress)
    : BaseTicketsPopup(tickets, progress)
{
    private const int FarStage = 2;

    protected override bool HasTurnBeforeLevel => Progress.LevelShowNumber == 1
        ? Progress.MaxReachedLogicalStage >= FarStage && !offer.CurrentData.isPopUpShownAfterSecondStage
        : base.HasTurnBeforeLevel;

    protected override void UseTurn()
    {
        if (Progress.LevelShowNumber == 1)
            offer.CurrentData.isPopUpShownAfterSecondStage = true;
        else
            base.UseTurn();
    }
}

public sealed class TicketsPopup(TicketsOfferPanelController tickets, GeneralProgressService progress) : BaseTicketsPopup(tickets, progress);

/// <summary>Brings the starter pack before some early levels, once before each. The first time starts its days.</summary>
public sealed class StarterPackPopup(
    StarterPackService pack, OfferPopups popups, IConfigService configService, IShopProgress shopProgress, GeneralProgressService progress,
    IGlobalRuntimeService runtime) : IPreLevelPopup
{
    private const int FarInFirstLevel = 3;
    private const int FarInSecondLevel = 7;

    private int _homeScreensInFirstLevel;

    public PopupStep Step => PopupStep.StarterPack;

    private bool IsFarInFirstLevel => progress.LevelShowNumber == 1 && progress.MaxReachedLogicalStage >= FarInFirstLevel;

    public async Task TryShow()
    {
        var won = progress.LevelShowNumber - 1;
        if (pack.Product == null || shopProgress.IsStarterPackShowed(won))
            return;
        var isDue = IsDueAfter(won);
        if (IsFarInFirstLevel)
            _homeScreensInFirstLevel++;
        if (!isDue)
            return;
        shopProgress.SetStarterPackShowed(won);
        pack.StartTimer(StarterPackData.Hours);
        if (pack.CanShow())
            await popups.Show<StarterPackOfferPanel>(PanelName.StarterPackOfferPanel, byPlayer: false, _ => runtime.StarterPackOfferWasShown = true);
    }

    /// <summary>In the first level it lets one home screen pass.</summary>
    private bool IsDueAfter(int wonLevels) => wonLevels switch
    {
        0 => IsFarInFirstLevel && _homeScreensInFirstLevel > 0,
        1 when progress.MaxReachedLogicalStage >= FarInSecondLevel => true,
        _ => configService.ShopParam.StarterPackAfterLevel.Contains(wonLevels),
    };
}

/// <summary>Shows the kit to a player who comes home with an empty tank; where starts are free, only once a level until he has fuel again.</summary>
public sealed class EmptyTankPopup(
    IFuelOfferService offer, FuelService fuelService, FuelCurrencyService fuel, IShopProgress shopProgress, GeneralProgressService generalProgress)
    : IPreLevelPopup, IInitializable, IDisposable
{
    private const int NoLevel = -1;

    public PopupStep Step => PopupStep.Fuel;

    private bool IsDue => fuel.Amount == 0 && (!fuelService.IsFreeStart || LastShowLevel != generalProgress.LevelShowNumber);

    private int LastShowLevel
    {
        get => shopProgress.Model.FuelOfferData.lastOfferShowLevel;
        set
        {
            if (value == LastShowLevel)
                return;
            shopProgress.Model.FuelOfferData.lastOfferShowLevel = value;
            shopProgress.SaveData(true);
        }
    }

    public void Initialize() => fuel.OnAfterAdd += OnFuelAdded;

    public void Dispose() => fuel.OnAfterAdd -= OnFuelAdded;

    public Task TryShow()
    {
        offer.TryActivateTimer();
        if (!IsDue)
            return Task.CompletedTask;
        if (fuelService.IsFreeStart)
            LastShowLevel = generalProgress.LevelShowNumber;
        return offer.ShowOffersKitPanel(needPause: false, isForced: true);
    }

    private void OnFuelAdded(long amount) => LastShowLevel = NoLevel;
}

/// <summary>
/// Reminds a player who keeps losing of the boost, and one whose trial ended with his battle. It comes last, and the home
/// screen gets ready behind it.
/// </summary>
public sealed class GameBoostPopup(GameBoostService boost, GameBoostPanelController panel) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.GameBoost;

    public Task TryShow()
    {
        if (boost.IsPopupOwed || (boost.CanShowOfferRepeated() && boost.CanShowOffer()))
            panel.CreateOfferPanel(isForceOpened: true);
        return Task.CompletedTask;
    }
}
