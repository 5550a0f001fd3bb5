/*
 * Builds the overlay for dragging blocks about and selling them. Build makes the sell area, the
 * lesson with hand and arrows, and the two frames, then hands them to BlocksDragUI, which is
 * returned through the out parameter for the battle page's controller. The carry lesson and the
 * frames start asleep on canvases of their own, so their sorting order decides what they cover,
 * not their place in the tree.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Templates;

/// <summary>What a home screen needs for carrying and selling blocks.</summary>
internal static class BlocksDragLayout
{
    public static RectNode Build(World world, Kit kit, out BlocksDragUI drag)
    {
        var sell = SellArea(kit, out var sellArea);
        // This node has no size: the hand and the arrows are set around its point, one arrow 200
        // above and the other 250 below, turned to point down.
        var carry = Above((int)PanelLayer.OverScreen, "Carry").Sized(0, 0);
        carry.Add(new ClipPlayer { Clip = ScreenMotions.Carry, StartsItself = true });
        var arrows = new RectNode("Arrows") { kit.Icon("up", 96).At(0, 200), kit.Icon("up", 96).At(0, -250).Turned(180) };
        carry.Add(arrows);
        carry.Add(LessonLayout.Hand(world));
        // Relies on the canvas that Above puts on the node; the lesson is switched through that
        // canvas.
        var tutorial = new BlocksDragTutorial { TutorialObject = carry.Need<Canvas>(), Arrows = arrows };
        var here = Above((int)UILayerOrder.BlocksDragDefaultSortingOrder, "Here");
        here.Add(Frame(kit, "ui/here", 0));
        // The negative inset lets this frame stand out by 18 on each side, whereas the other one
        // fits its node exactly.
        var held = Above((int)UILayerOrder.BlocksDragPickFrameSortingOrder, "Held");
        held.Add(Frame(kit, "ui/held", -18));
        drag = new BlocksDragUI { Tutorial = tutorial, InsertFrame = here, PickFrame = held, SellArea = sellArea };
        return new RectNode("Drag")
        {
            new RectNode("Blocks") { new Image(), drag, tutorial },
            sell.Pinned(Anchor.TopRight, -4, -1060), here, held, carry,
        }.Filling();
    }

    private static RectNode Above(int order, string name) =>
        new RectNode(name) { new Canvas { StandsAlone = true, Order = order } }.Asleep();

    private static RectNode Frame(Kit kit, string drawing, float inset) =>
        new RectNode("Frame") { kit.Drawing(drawing) }.Filling(inset, inset, inset, inset);

    private static RectNode SellArea(Kit kit, out SellArea area)
    {
        // An empty point in the middle of the area, given to SellArea as a position to refer to.
        var center = new RectNode("Center").Sized(0, 0);
        var idle = new RectNode("Idle") { new CanvasGroup { Alpha = 0.75f }, kit.Slot(kit.Icon("sell", 76), 124) }.Filling();
        // Takes the same square as the idle look and starts asleep, so one look can replace the
        // other. Its price sits 216 above the middle, outside the 176 wide square.
        var active = new RectNode("Ready")
        {
            kit.Glow("FFF0A8", 420, 0.9f), kit.Coloured("slot", 1, "FFE08A").Filling(), kit.Icon("sell", 128),
            kit.Title("", 58, out var price, Kit.Gold).Sized(168, 70).Pinned(Anchor.Middle, 0, 216),
        }.Filling().Asleep();
        area = new SellArea { InactiveArea = idle, ActiveArea = active, PriceText = price, AreaCenter = center };
        return new RectNode("Sell") { area, idle, active, center }.Sized(176, 176);
    }
}
