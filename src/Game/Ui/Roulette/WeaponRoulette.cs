/*
 * Fills the roulette panel, shows it and waits for IsConfirmed, which the panel sets before its
 * weapons have flown off, so the caller need not wait for the flight.
 */
using Zorvel.Data;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Roulette;

/// <inheritdoc/>
public sealed class WeaponRoulette(World world, Container container, IPanelService panelService) : IWeaponRoulette
{
    public async Task Show(IReadOnlyList<WeaponConfig> kit)
    {
        var panel = await panelService.GetPanel<WeaponRoulettePanel>(PanelName.WeaponRoulette, container);
        panel.SetData(kit);
        panel.Show();
        await world.Waits.Until(() => panel.IsConfirmed, panel.DestroyToken);
    }
}
