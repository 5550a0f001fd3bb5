using Zorvel.Framework.Panels;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Lets the player take one of some cards.</summary>
public sealed class BuffChoice(World world, Container container, IPanelService panelService)
{
    /// <summary>Ends when he has taken one.</summary>
    /// <param name="cards">At least one, all of one weapon kind.</param>
    public async Task Show(IReadOnlyList<BuffInstance> cards)
    {
        var panel = await panelService.GetPanel<ChooseBuffPanel>(PanelName.ChooseBuffPanel, container);
        panel.ShowBuffs(cards);
        await world.Waits.Until(() => panel.IsBuffChosen, panel.DestroyToken);
    }
}
