using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.DevTools;
using Zorvel.Framework;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Meta.Profile;
using Zorvel.Meta.Roadmap;
using Zorvel.Offers.NoAds;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;
using Zorvel.Shop.Store;
using static Zorvel.Framework.States.State;

namespace Zorvel.Application;

/// <summary>Brings the services up one after another; each group reports what stands.</summary>
public sealed class BootstrapState(
    CameraStart camera, ConfigurationStart configuration, OnlineStart online, MainServicesStart mainServices,
    AdditionalServicesStart additionalServices, AppService appService, AnalyticsAppService analytics) : State
{
    public override async Task Enter()
    {
        await camera.Initialize();
        await configuration.Initialize();
        await online.Initialize();
        await mainServices.Initialize();
        additionalServices.Initialize();

        SetProgressText(LoadingTexts.UPDATES);
        await appService.CheckNewVersion();
        analytics.TrackState("Check new version");
        StateMachine.EnterState<WarmupState>();
    }
}

public sealed class CameraStart(
    World world, ICameraService cameraService, ShakeCameraService shakeCameraService, AnalyticsAppService analytics)
{
    public async Task Initialize()
    {
        cameraService.Initialize();
        await world.Waits.NextFrame();
        shakeCameraService.Initialize();
        analytics.TrackState("Game camera initialized");
    }
}

/// <summary>Has the designers' numbers ready, then the store, which asks for the products that they name.</summary>
public sealed class ConfigurationStart(
    IConfigurationService configurationService, IGoogleConfigService googleConfigService, IConfigService configService,
    StoreService storeService, AnalyticsAppService analytics)
{
    public async Task Initialize()
    {
        SetProgressText(LoadingTexts.SETUP_CONFIG);
        await configurationService.Show(false);
        SetProgressText(LoadingTexts.DOWNLOAD_CONFIG);
        await googleConfigService.Initialize();

        SetProgressText(LoadingTexts.STORE);
        await storeService.Initialize(configService.ShopProductsConfig.ConsumableProducts());
        analytics.TrackState("Game shop initialized");
    }
}

/// <summary>Signs the player in, and fetches his progress and his mail.</summary>
public sealed class OnlineStart(
    ISessionService sessionService, ProgressResolverService progressResolverService, SaveMender saveMender, StoredMoments storedMoments,
    CloudLetterService cloudLetterService, AnalyticsAppService analytics)
{
    private const float UsualWait = 1.5f;

    public async Task Initialize()
    {
        await WaitFor(LoadingTexts.SIGN_IN, sessionService.Initialize(progressResolverService));
        analytics.TrackState("Auth initialized");

        await WaitFor(LoadingTexts.PROGRESS, progressResolverService.PickBestSaveBetweenLocalAndRemote());
        saveMender.MendAll();
        storedMoments.Watch();
        analytics.TrackState("Save progress initialized");

        await WaitFor(LoadingTexts.MAIL, cloudLetterService.RetrieveLetters().ForAWhile());
        analytics.TrackState("Letters initialized");
    }

    /// <summary>Who waits longer than usual is told that it is the server's fault.</summary>
    private static async Task WaitFor(string text, Task work)
    {
        SetProgressText(text);
        if (!await work.ForAWhile(UsualWait))
            SetProgressText(LoadingTexts.SERVER);
        await work;
    }
}

/// <summary>The services that take their time, side by side.</summary>
public sealed class MainServicesStart(
    IUIFactory uiFactory, IEffectsService effectsService, RoadmapService roadmapService, PlayerService playerService,
    AnalyticsAppService analytics)
{
    public async Task Initialize()
    {
        var services = Task.WhenAll(
            uiFactory.Initialize(), effectsService.Initialize(), roadmapService.Initialize());
        playerService.Initialize();
        SetProgressText(LoadingTexts.GAME);
        await services;

        SetProgressText(LoadingTexts.INTERFACES);
        analytics.TrackState("Main services initialized");
    }
}

/// <summary>What is ready within a call, once the save is loaded.</summary>
public sealed class AdditionalServicesStart(
    IUpdateRunnerService updateRunnerService, IAudioService audioService, NoAdsPremiumService noAdsPremiumService, StartingPurse startingPurse,
    StoreService storeService, DisplacedGoods displacedGoods, InGameDebugService inGameDebugService, AnalyticsAppService analytics)
{
    public void Initialize()
    {
        updateRunnerService.Initialize();
        audioService.Initialize();
        noAdsPremiumService.Migrate();
        startingPurse.Fill();
        storeService.Reopen(displacedGoods.MissingPayments());
        inGameDebugService.Initialize();
        analytics.TrackState("Additional services initialized");
    }
}
