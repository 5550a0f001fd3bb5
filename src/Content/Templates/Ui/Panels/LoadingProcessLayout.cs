/*
 * Builds the waiting screen from a shade and a gear that a Spinner keeps turning; it has no
 * button, so the player cannot close it from here.
 */
using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Templates;

/// <summary>A turning gear over the dimmed game.</summary>
[Catalog]
public static class LoadingProcessLayout
{
    public static RectNode LoadingProcessPanel(World world)
    {
        var gear = Kit.Of(world).Icon("gear", 200);
        gear.Add(new Spinner(-160));
        return new RectNode { new IDComponent(), new LoadingProcessPanel(), Kit.Shade(), gear }.Filling();
    }
}
