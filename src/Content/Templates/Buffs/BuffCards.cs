/*
 * Builds the card of a buff on offer and the slot of an owned one, with blank pictures and empty
 * texts. Card and Slot return the component that holds references to those blanks, not the node;
 * callers reach the node through it. Heading and Words build the halves of a card and give their
 * labels back through out parameters, so the button can only be put together after the card. The
 * sizes here are tied to those of the window that lays these pieces out.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Ui.Buffs;

namespace Zorvel.Content.Templates;

/// <summary>A buff on offer, and one that is owned.</summary>
internal static class BuffCards
{
    public const float Height = 800;
    public const float SlotSize = 134;

    /// <summary>
    /// Two cards and the gap of 18 between them fill the window's 1020 exactly: 2 * 501 + 18.
    /// </summary>
    private const float Width = 501;
    private const float InnerWidth = 425;

    public static ChooseBuffButton Card(World world, string name)
    {
        var kit = Kit.Of(world);
        var (weapon, icon) = (Kit.Blank(), Kit.Blank());
        var card = new RectNode("Card")
        {
            Face(world, "card", 1.15f),
            kit.Glow("FFFFFF", 480, 0.55f).At(0, 62),
            kit.RayWheel("FFFFFF", 0.55f, 240, 9).At(0, 62),
            Heading(world, weapon, out var weaponName).Pinned(Anchor.Top, 0, -40),
            new RectNode("Icon") { icon, new ClipPlayer { Clip = BuffCardMotions.Float, StartsItself = true } }.Sized(290, 290).At(0, 66),
            kit.Title("", 52, out var level, Kit.Gold, Anchor.Right).Sized(InnerWidth - 16, 60).At(0, -66),
            Words(world, out var description, out var headline).Pinned(Anchor.Bottom, 0, 48),
        }.Filling();
        // The same player goes on the node and into the button, which can then start the card's
        // clips.
        var motions = new ClipPlayer { Clips = BuffCardMotions.Card };
        var button = new ChooseBuffButton
        {
            WeaponPreview = weapon, BuffTypePreview = icon, WeaponName = weaponName, Description = description, Headline = headline,
            LevelText = level, Motions = motions,
        };
        // The node isn't lost: it now owns the button, and the caller takes it from button.Rect.
        _ = new RectNode(name) { new Image(), new Button(), button, motions, card }.Sized(Width, Height);
        return button;
    }

    public static ExistBuffViewUI Slot(World world)
    {
        var icon = Kit.Blank();
        var level = new RectNode("Level")
        {
            Face(world, "well", 0.9f), Kit.Of(world).Title("", 38, out var levelText).Filling(bottom: 3),
        }.Sized(54, 54).Pinned(Anchor.BottomRight, 8, -8);
        // Holds what belongs to the buff but not the well behind it, so hiding this one node
        // leaves an empty slot.
        var owned = new RectNode("Buff") { Face(world, "card", 0.5f), new RectNode("Icon") { icon }.Filling(13, 10, 13, 16), level }.Filling();
        var view = new ExistBuffViewUI { Owned = owned, Icon = icon, LevelBack = level, BuffLevelText = levelText };
        _ = new RectNode("Slot") { view, Face(world, "well", 1, alpha: 0.55f), owned }.Sized(SlotSize, SlotSize);
        return view;
    }

    private static RectNode Heading(World world, Image weapon, out Label name)
    {
        var title = Kit.Of(world).Title("", 58, out name);
        (name.Wraps, name.SmallestSize) = (true, 24);
        // The title starts 144 from the left, just clear of the weapon, which ends at 8 + 132 =
        // 140.
        return new RectNode("Heading")
        {
            Face(world, "well", 1, alpha: 0.35f),
            new RectNode("Weapon") { weapon }.Sized(132, 116).Pinned(Anchor.Left, 8),
            title.Filling(144, 10, 10, 14),
        }.Sized(InnerWidth, 128);
    }

    private static RectNode Words(World world, out Label description, out Label headline)
    {
        var kit = Kit.Of(world);
        var sentence = kit.Caption("", 36);
        description = sentence.Need<Label>();
        (description.Wraps, description.Alignment, description.SmallestSize) = (true, Anchor.Middle, 22);
        description.Color = Color.Hex(Kit.Indigo);
        // The sentence keeps 104 free at the foot of the note for the headline, which is 90 high
        // and begins 16 up.
        return new RectNode("Words")
        {
            Face(world, "note", 1), sentence.Filling(18, 12, 18, 104), kit.Title("", 84, out headline, Kit.Gain).Sized(InnerWidth - 30, 90).Pinned(Anchor.Bottom, 0, 16),
        }.Sized(InnerWidth, 250);
    }

    /// <summary>
    /// Leaves taps alone, so a face laid over a card doesn't keep them from its button.
    /// </summary>
    private static Image Face(World world, string drawing, float scale, float alpha = 1) =>
        new() { Sprite = world.Drawings[$"buffs/{drawing}"].Whole, BorderScale = scale, Color = Color.White.WithAlpha(alpha), IsRayCastTarget = false };
}
