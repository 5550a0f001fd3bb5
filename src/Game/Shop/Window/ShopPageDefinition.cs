using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Store;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Shop.Window;

/// <summary>The shop's page. It opens with the second level.</summary>
public sealed class ShopPageDefinition : PageDefinition
{
    private const int OpeningLevel = 2;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly ICommonProgress _commonProgress = null!;
    [Inject] private readonly ShopNotifyService _notifyService = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;

    public required ShopWindow ShopWindow { get; init; }

    public required ShopFocusHandler ShopFocusHandler { get; init; }

    public override PageId Id => PageId.Shop;

    public override CanvasGroup CanvasGroup => Node.Need<CanvasGroup>();

    protected override bool IsLocked => _progress.LevelShowNumber < OpeningLevel && !_commonProgress.Model.IsStorePageUnlocked;

    protected override bool HasNews => _notifyService.IsNotify();

    public override void Load(Container container)
    {
        ShopWindow.Initialize(container);
        _progress.OnLevelUpdate += OnLevelUpdate;
        _gems.OnAmountUpdated += UpdateNotification;
    }

    public void GoTickets(bool withAnimation) => ShopFocusHandler.GoTickets(withAnimation);

    public void GoFuel(bool withAnimation) => ShopFocusHandler.GoFuel(withAnimation);

    public void GoKeys(bool withAnimation) => ShopFocusHandler.GoKeys(withAnimation);

    /// <summary>The lesson of the portal. False if the player leaves it; where there is nothing to teach, the next lesson may come.</summary>
    public Task<bool> TryShowTutorial()
    {
        if (IsLocked || ShopWindow.Stock.Cards.Select(static place => place.Card).OfType<ShopPortalView>().LastOrDefault() is not { } portal
            || !ShopFocusHandler.GoPortal())
            return Task.FromResult(true);
        return _container.Create<PortalTutorial>().TryShow(portal, ShopWindow);
    }

    protected override void PageShowLogic(bool isForceShowed) => ShopWindow.Open(isForceShowed);

    protected override void PageHideLogic() => ShopWindow.Close();

    protected override void OnDestroy()
    {
        _progress.OnLevelUpdate -= OnLevelUpdate;
        _gems.OnAmountUpdated -= UpdateNotification;
    }

    private void OnLevelUpdate(int level) => UpdateButtonLockedState();
}
