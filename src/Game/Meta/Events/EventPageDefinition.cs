using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Meta.Events;

/// <summary>The page that leads to the boss mode. Its tab has news while the player holds a key.</summary>
public sealed class EventPageDefinition : PageDefinition
{
    [Inject] private readonly ICommonProgress _commonProgress = null!;
    [Inject] private readonly IBossConfigService _bossConfigService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;

    public required EventPageController PageController { get; init; }

    public override PageId Id => PageId.Events;

    public override CanvasGroup CanvasGroup => PageController.CanvasGroup;

    /// <summary>Where bosses end the levels, there is no boss mode.</summary>
    protected override bool IsLocked =>
        _bossConfigService.BossModeType == BossModeType.InLevel
        || !(_commonProgress.Model.IsEventsPageUnlocked || _generalProgressService.WasAnyBossPassed);

    protected override bool HasNews => _keys.Amount > 0;

    public override void Load(Container container) => _keys.OnAmountUpdated += UpdateNotification;

    protected override void PageShowLogic(bool isForceShowed) => PageController.OnShown();

    protected override void OnDestroy() => _keys.OnAmountUpdated -= UpdateNotification;
}
