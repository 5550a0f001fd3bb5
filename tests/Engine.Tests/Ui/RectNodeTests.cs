/*
 * Checks the geometry of RectNode: anchors and offsets against the parent, edges moved one at a
 * time, and a change of parent that keeps the place on the screen. Expected values are written in
 * the parent's coordinates, which InParent works out from a node's own bounds and position.
 */
using System.Numerics;

namespace Engine.Tests.Ui;

public class RectNodeTests
{
    [Fact]
    public void A_rectangle_follows_the_anchors_of_its_parent()
    {
        var corner = new RectNode().Sized(40, 20).Pinned(Anchor.TopRight, -10, -5);
        var filling = new RectNode().Filling(left: 10, top: 20, right: 30, bottom: 40);
        var parent = new RectNode { corner, filling }.Sized(200, 100);

        // The parent's origin is its centre, so its right edge is at 100 and its top at 50. The
        // corner ends at 100 - 10 = 90 and 50 - 5 = 45.
        Assert.Equal(new Bounds(new(50, 25), new(90, 45)), InParent(corner));
        Assert.Equal(new Bounds(new(-90, -10), new(70, 30)), InParent(filling));

        parent.Size = new Vector2(400, 300);

        Assert.Equal(new Bounds(new(150, 125), new(190, 145)), InParent(corner));
        // 400 - 10 - 30 = 360 and 300 - 20 - 40 = 240.
        Assert.Equal(new Vector2(360, 240), filling.Size);
    }

    [Fact]
    public void Edges_move_one_side_and_leave_the_other()
    {
        // The pivot is off centre, so a change of size that did not also correct the position
        // would shift the opposite edge.
        var node = new RectNode { Pivot = new(0.25f, 0.75f) }.Sized(100, 100);
        _ = new RectNode { node }.Sized(300, 300);
        var before = InParent(node);

        node.OffsetMin -= new Vector2(10, 20);
        node.OffsetMax += new Vector2(5, 0);

        Assert.Equal(before.Min - new Vector2(10, 20), InParent(node).Min);
        Assert.Equal(before.Max + new Vector2(5, 0), InParent(node).Max);
    }

    [Fact]
    public void A_rectangle_keeps_its_place_on_the_screen_when_it_changes_parents()
    {
        using var world = new World();
        var widget = new RectNode("Widget").Sized(50, 50).Pinned(Anchor.BottomLeft, 7, 9);
        // Home is moved and scaled by 2 while the overlay has scale 1 and another pivot, so
        // keeping the local values would not keep the place.
        var home = world.Scenes.Put(new RectNode("Home") { new RectNode(), widget, new RectNode() }.Sized(300, 200).At(40, 30).Scaled(2));
        var overlay = world.Scenes.Put(new RectNode("Overlay") { Pivot = Anchor.TopLeft }.Sized(1000, 1000));
        var place = widget.WorldBounds;

        widget.SetParent(overlay, keepWorldPlace: true);
        Assert.Equal(place, widget.WorldBounds);
        widget.SetParent(home, keepWorldPlace: true);
        // The widget needs its old index set again to stand between the two empty siblings.
        widget.SiblingIndex = 1;

        Assert.Equal(place, widget.WorldBounds);
        Assert.Same(widget, home.Children[1]);
    }

    private static Bounds InParent(RectNode node)
    {
        // LocalBounds are measured from the node's own position. Scale is not applied, so this
        // holds only for unscaled nodes.
        var (min, max) = node.LocalBounds;
        return new Bounds(min + node.LocalPosition, max + node.LocalPosition);
    }
}
