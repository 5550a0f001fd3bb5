using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.DevTools;
using Zorvel.Framework.Cameras;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Meta.Profile;
using Zorvel.Meta.Roadmap;
using Zorvel.Offers.NoAds;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;
using Zorvel.Services.Analytics;
using Zorvel.Services.App;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;
using Zorvel.Services.Updates;
using Zorvel.Shop.Store;

namespace Zorvel.Application;

/// <summary>Brings the services up one after another and reports each that stands.</summary>
public sealed class BootstrapState : State
{
    [Inject] private readonly World _world = null!;
    [Inject] private readonly IUIFactory _uiFactory = null!;
    [Inject] private readonly AppService _appService = null!;
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly StoreService _storeService = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly PlayerService _playerService = null!;
    [Inject] private readonly ICameraService _cameraService = null!;
    [Inject] private readonly RoadmapService _roadmapService = null!;
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;
    [Inject] private readonly InGameDebugService _inGameDebugService = null!;
    [Inject] private readonly StartingPurse _startingPurse = null!;
    [Inject] private readonly DisplacedPayments _displacedPayments = null!;
    [Inject] private readonly AnalyticsAppService _analyticsAppService = null!;
    [Inject] private readonly IUpdateRunnerService _updateRunnerService = null!;
    [Inject] private readonly ISessionService _sessionService = null!;
    [Inject] private readonly CloudLetterService _cloudLetterService = null!;
    [Inject] private readonly IGoogleConfigService _googleConfigService = null!;
    [Inject] private readonly IConfigurationService _configurationService = null!;
    [Inject] private readonly ProgressResolverService _progressResolverService = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly SaveMender _saveMender = null!;

    public override async Task Enter()
    {
        await InitializeCamera();
        await InitializeConfiguration();
        await InitializeGoogle();
        await InitializeShop();
        await InitializeVGS();
        await InitializeMainService();
        await InitializeAppService();
        StateMachine.EnterState<WarmupState>();
    }

    private async Task InitializeCamera()
    {
        _cameraService.Initialize();
        await _world.Waits.NextFrame();
        _shakeCameraService.Initialize();
        _analyticsAppService.TrackState("Game camera initialized");
    }

    private Task InitializeConfiguration()
    {
        SetProgressText(LoadingTexts.SETUP_CONFIG);
        return _configurationService.Show(false);
    }

    private Task InitializeGoogle()
    {
        SetProgressText(LoadingTexts.DOWNLOAD_CONFIG);
        return _googleConfigService.Initialize();
    }

    private async Task InitializeShop()
    {
        SetProgressText(LoadingTexts.STORE);
        await _storeService.Initialize(_configService.ShopProductsConfig.ConsumableProducts());
        _analyticsAppService.TrackState("Game shop initialized");
    }

    private async Task InitializeVGS()
    {
        SetProgressText(LoadingTexts.SIGN_IN);
        await _sessionService.Initialize(_progressResolverService);
        _analyticsAppService.TrackState("Auth initialized");

        SetProgressText(LoadingTexts.PROGRESS);
        await _progressResolverService.PickBestSaveBetweenLocalAndRemote();
        _saveMender.MendAll();
        _analyticsAppService.TrackState("Save progress initialized");

        SetProgressText(LoadingTexts.MAIL);
        await _cloudLetterService.RetrieveLetters().ForAWhile();
        _analyticsAppService.TrackState("Letters initialized");
    }

    private async Task InitializeMainService()
    {
        var services = Task.WhenAll(
            _uiFactory.Initialize(), _effectsService.Initialize(), _roadmapService.Initialize(), _playerService.Initialize());
        SetProgressText(LoadingTexts.GAME);
        await services;

        SetProgressText(LoadingTexts.INTERFACES);
        _analyticsAppService.TrackState("Main services initialized");
        _updateRunnerService.Initialize();
        _audioService.Initialize();
        _noAdsPremiumService.Migrate();
        _startingPurse.Fill();
        _storeService.Reopen(_displacedPayments.StillMissing());
        _inGameDebugService.Initialize();
        _analyticsAppService.TrackState("Additional services initialized");
    }

    private async Task InitializeAppService()
    {
        SetProgressText(LoadingTexts.UPDATES);
        await _appService.CheckNewVersion();
        _analyticsAppService.TrackState("Check new version");
    }
}
