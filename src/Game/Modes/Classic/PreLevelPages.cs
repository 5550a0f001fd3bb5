using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Meta.Events;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Shop.Window;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class PreLevelPages(IPanelService panelService, ToolbarService toolbar) : IPreLevelPages
{
    public async Task OpenWeaponLeveling(WeaponType weaponType) => (await Go<WeaponLevelingPageDefinition>(PageId.Evolution))?.OpenPopup(weaponType);

    public async Task OpenTickets() => (await Go<ShopPageDefinition>(PageId.Shop))?.GoTickets(withAnimation: true);

    public async Task OpenFuel() => (await Go<ShopPageDefinition>(PageId.Shop))?.GoFuel(withAnimation: true);

    public async Task OpenKeys() => (await Go<ShopPageDefinition>(PageId.Shop, isForceShowed: true))?.GoKeys(withAnimation: false);

    public async Task OpenBoss()
    {
        if (await Go<EventPageDefinition>(PageId.Events) is { } page)
            await Task.WhenAny(page.PageController.BossShown);
    }

    /// <summary>A tab without a page is only pointed out.</summary>
    private async Task<T?> Go<T>(PageId id, bool isForceShowed = false) where T : class
    {
        var home = await panelService.GetPanel<ZorvelPreLevelPanel>(PanelName.Toolbar);
        var page = home.PagesView.Pages.OfType<T>().FirstOrDefault();
        if (page == null)
            toolbar.PlayShake(id);
        else
            home.GoPage(id, isForceShowed);
        return page;
    }
}
