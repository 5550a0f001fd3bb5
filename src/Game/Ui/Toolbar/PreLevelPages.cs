using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Toolbar;

/// <inheritdoc/>
public sealed class PreLevelPages(IPanelService panelService, IToolbarAnimation toolbarAnimation) : IPreLevelPages
{
    public async Task OpenWeaponLeveling(WeaponType weaponType) => (await Go<IWeaponLevelingPage>(PageId.Evolution))?.OpenPopup(weaponType);

    public async Task OpenTickets() => (await Go<IShopPage>(PageId.Shop))?.GoTickets(withAnimation: true);

    public async Task OpenFuel() => (await Go<IShopPage>(PageId.Shop))?.GoFuel(withAnimation: true);

    public async Task OpenKeys() => (await Go<IShopPage>(PageId.Shop, isForceShowed: true))?.GoKeys(withAnimation: false);

    /// <summary>A tab without a page is only pointed out.</summary>
    private async Task<T?> Go<T>(PageId id, bool isForceShowed = false) where T : class
    {
        var home = await panelService.GetPanel<ZorvelPreLevelPanel>(PanelName.Toolbar);
        var page = home.PagesView.Pages.OfType<T>().FirstOrDefault();
        if (page == null)
            toolbarAnimation.PlayShake(id);
        else
            home.GoPage(id, isForceShowed);
        return page;
    }
}
