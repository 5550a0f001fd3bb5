using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Content.Tests.Ui;

public sealed class AllPanelsTests
{
    private static readonly PanelName[] OfBossMode = [PanelName.BossPreLevelPanel, PanelName.BossGamePanel];

    /// <summary>A panel that asks for a service which its scope lacks fails only when it is first opened, and some are rare.</summary>
    [Fact]
    public void Every_panel_finds_its_template_and_its_services()
    {
        using var game = BossVisit.Start();
        var (panels, scope) = (game.Get<IPanelService>(), game.Get<IGameModesService>().Need<Container>());

        foreach (var name in Enum.GetValues<PanelName>().Except([PanelName.TicketsSpendPanel, .. OfBossMode]))
        {
            var opening = panels.GetPanel<BaseWindow>(name, scope);
            game.Play(0.5f);

            Assert.True(opening.IsCompletedSuccessfully, $"{name}: {opening.Exception}");
        }

        Assert.Empty(game.Complaints);
    }
}
