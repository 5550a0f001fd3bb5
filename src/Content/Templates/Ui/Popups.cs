using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Content.Templates;

/// <summary>What all popups are made of.</summary>
internal static class Popups
{
    /// <summary>A window over the dimmed game.</summary>
    public static RectNode Over(RectNode window, BaseWindow panel) => new RectNode
    {
        new IDComponent(), new CanvasGroup { Alpha = 0 }, panel, Kit.Shade(), window,
    }.Filling();

    /// <summary>A window that belongs to a page of the home screen, hidden at first.</summary>
    public static T InPage<T>(string name, RectNode window, T popup) where T : BaseWindow
    {
        (popup.ShowDuration, popup.HideDuration, popup.BumpScale, popup.BumpScaleTarget) = (0.15f, 0.12f, true, window);
        _ = new RectNode(name) { new CanvasGroup { Alpha = 0, BlocksRayCasts = false, Interactable = false }, popup, Kit.Shade(), window }.Filling();
        return popup;
    }

    public static RectNode Window(Kit kit, float height, out Label title, RectNode close, params IEnumerable<RectNode> contents)
    {
        var window = kit.Panel("", null, contents).Sized(900, height);
        window.Add(kit.Ribbon("", out title).Pinned(Anchor.Top, 0, 76));
        window.Add(close.Pinned(Anchor.TopRight, 30, 40));
        return window;
    }
}
