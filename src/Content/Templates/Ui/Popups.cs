using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Content.Templates;

/// <summary>What all popups are made of.</summary>
internal static class Popups
{
    /// <summary>A window over the dimmed game.</summary>
    public static RectNode Over(RectNode window, BaseWindow panel)
    {
        (panel.BumpScale, panel.BumpScaleTarget) = (true, window);
        return new RectNode { new IDComponent(), new CanvasGroup { Alpha = 0 }, panel, Kit.Shade(), window }.Filling();
    }

    /// <summary>A window that belongs to a page or to another window, hidden at first.</summary>
    public static T Within<T>(string name, RectNode window, T popup, float showing = 0.15f, float hiding = 0.12f) where T : BaseWindow
    {
        (popup.ShowDuration, popup.HideDuration, popup.BumpScale, popup.BumpScaleTarget) = (showing, hiding, true, window);
        _ = new RectNode(name) { new CanvasGroup { Alpha = 0, BlocksRayCasts = false, Interactable = false }, popup, Kit.Shade(), window }.Filling();
        return popup;
    }

    /// <summary>Lifts a window of a page over the tabs of the home screen, which are dimmed like the page.</summary>
    public static T OverTabs<T>(this T popup) where T : BaseWindow
    {
        popup.Node.Add(new Canvas { StandsAlone = true, Order = (int)PanelLayer.OverScreen });
        popup.Node.Add(new RayCaster());
        return popup;
    }

    /// <param name="titleKey">Of the text on its ribbon.</param>
    public static RectNode Window(Kit kit, float height, string titleKey, out DefaultButton close, params IEnumerable<RectNode> contents)
    {
        var window = Window(kit, height, out Label title, out close, contents);
        title.Rect.Saying(titleKey);
        return window;
    }

    /// <summary>One whose title comes later.</summary>
    public static RectNode Window(Kit kit, float height, out Label title, out DefaultButton close, params IEnumerable<RectNode> contents)
    {
        var window = kit.Panel(contents).Sized(900, height);
        window.Add(kit.Ribbon("", out title).Pinned(Anchor.Top, 0, 76));
        window.Add(kit.CloseButton().Pinned(Anchor.TopRight, 30, 40).With(out close));
        return window;
    }
}
