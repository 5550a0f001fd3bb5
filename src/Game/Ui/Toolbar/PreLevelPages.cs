using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Meta.Events;
using Zorvel.Meta.Workshop;
using Zorvel.Shop.Window;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Toolbar;

/// <summary>The pages of the home screen to which buttons elsewhere can lead.</summary>
public sealed class PreLevelPages(IPanelService panelService, ToolbarService toolbar)
{
    /// <summary>Goes to the weapons' levels and opens one kind.</summary>
    public async Task OpenWeaponLeveling(WeaponType weaponType) => (await Go<WeaponLevelingPageDefinition>(PageId.Evolution))?.OpenPopup(weaponType);

    /// <summary>Goes to the shop and scrolls to the tickets.</summary>
    public async Task OpenTickets() => (await Go<ShopPageDefinition>(PageId.Shop))?.GoTickets(withAnimation: true);

    /// <summary>Goes to the shop and scrolls to the fuel.</summary>
    public async Task OpenFuel() => (await Go<ShopPageDefinition>(PageId.Shop))?.GoFuel(withAnimation: true);

    /// <summary>Goes to the shop, which stands at the keys already.</summary>
    public async Task OpenKeys() => (await Go<ShopPageDefinition>(PageId.Shop, isForceShowed: true))?.GoKeys(withAnimation: false);

    /// <returns>When he can be seen there.</returns>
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
