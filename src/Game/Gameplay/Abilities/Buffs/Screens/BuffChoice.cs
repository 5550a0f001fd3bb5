using Zorvel.Framework.Panels;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <inheritdoc/>
public sealed class BuffChoice(World world, Container container, IPanelService panelService) : IBuffChoice
{
    public async Task Show(IReadOnlyList<BuffInstance> cards)
    {
        var panel = await panelService.GetPanel<ChooseBuffPanel>(PanelName.ChooseBuffPanel, container);
        panel.ShowBuffs(cards);
        await world.Waits.Until(() => panel.IsBuffChosen, panel.DestroyToken);
    }
}
