using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

/// <summary>Says that the network is missing or a load has failed.</summary>
[Catalog]
public static class BadConnectionLayout
{
    public static RectNode BadConnectionPanel(World world)
    {
        var kit = Kit.Of(world);
        var noConnection = kit.Title("", 70, out var noInternet).Pinned(Anchor.Middle, 0, 120).Sized(760, 100);
        var badConnection = kit.Title("", 70, out var failed).Pinned(Anchor.Middle, 0, 120).Sized(760, 100);
        var retry = kit.Button("OK", 420, 160).With(out DefaultButton hideButton);
        return new RectNode
        {
            new IDComponent(),
            new BadConnectionPanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, HideButton = hideButton, NoInternetTitle = noInternet, FailedToLoadTitle = failed,
                NoConnectionObjects = [noConnection], BadConnectionObjects = [badConnection],
            },
            new PlainArea { Color = Color.Hex("#2B1B33B0") },
            kit.Panel("", null, noConnection, badConnection, retry.Pinned(Anchor.Bottom, 0, 20)).Sized(900, 600),
        }.Filling();
    }
}
