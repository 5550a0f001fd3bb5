/*
 * Checks by eye that objects of the scene can be drawn above a darkened interface. Build yields
 * the camera, a walker, three blocks and a hand as ordinary nodes, then an interface with a start
 * button and a half-transparent black area. What ends up on top is decided by the order numbers,
 * not by the order in which the nodes are yielded.
 */
using System.Numerics;

namespace Zorvel.Content.Showcases;

/// <summary>A lesson darkens the whole interface; the blocks it speaks of shine above it, and a hand points at them.</summary>
public sealed class LiftedBlocksShowcase : Showcase
{
    private const int Overlay = 10000;
    /// <summary>
    /// The three blocks take 10020 to 10022, which must stay above Overlay and below Pointer.
    /// </summary>
    private const int Blocks = 10020;
    private const int Pointer = 10050;

    public override IReadOnlyList<string> Drawings =>
        ["tower/block-1", "tower/block-2", "tower/block-3", "props/hand", "ui/button-go", "worlds/city/plain"];

    public override IEnumerable<Node> Build(World world)
    {
        var drawings = world.Drawings;
        var camera = new CameraView { Background = Color.Hex("#8FD9F5") };
        yield return new Node("Camera") { camera };
        yield return new Node("Walker") { new SpriteView { Sprite = drawings["worlds/city/plain"].Whole } }.Scaled(1.8f).At(3, -2);
        // The blocks are stacked upwards at y = -2, 0.45 and 2.9, each drawn over the one beneath
        // it.
        for (var i = 0; i < 3; i++)
        {
            yield return new Node($"Block {i + 1}")
            {
                new SpriteView { Sprite = drawings[$"tower/block-{i + 1}"].Whole, Order = Blocks + i },
            }.Scaled(1.8f).At(-2, -2 + i * 2.45f);
        }
        yield return new Node("Hand")
        {
            new SpriteView { Sprite = drawings["props/hand"].Whole, Order = Pointer },
        }.Scaled(1.5f).At(0.2f, -0.2f);

        var interfaceRoot = new RectNode("Interface")
        {
            new Canvas { Order = 0 },
            new RectNode("Start") { new Image { Sprite = drawings["ui/button-go"].Whole } }.Sized(600, 190).Pinned(new Vector2(0.5f, 0), 0, 350),
            new RectNode("Lesson")
            {
                new Canvas { Order = Overlay, StandsAlone = true },
                new PlainArea { Color = Color.Black.WithAlpha(0.6f) },
            }.Sized(1080, 1920),
        };
        yield return interfaceRoot;
        // This runs when the caller asks for the next node, after it has received the interface
        // root. A caller that stopped at the root would leave the canvas without its camera.
        interfaceRoot.Get<Canvas>()!.HangOn(camera);
    }
}
