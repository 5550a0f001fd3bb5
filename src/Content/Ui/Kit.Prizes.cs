using Zorvel.Meta.Workshop;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private static readonly (float X, float Y, float Turn)[] PileOfCoins =
        [(-118, 0, 12), (118, 4, -14), (0, -6, 4), (-62, 58, -8), (64, 62, 10), (0, 118, -5)];

    /// <summary>A heap of coins that stands on its lower edge.</summary>
    public RectNode CoinPile(float size)
    {
        var pile = new RectNode("Heap").Sized(size * 2.6f, size * 2);
        var scale = size / 128;
        foreach (var (x, y, turn) in PileOfCoins)
            pile.Add(Icon("coin", size).Pinned(Anchor.Bottom, x * scale, y * scale).Turned(turn));
        return pile;
    }

    /// <summary>A sunk field with a picture and its amount, in proportion to whatever size it gets.</summary>
    /// <param name="slot">The drawing of the field.</param>
    public RectNode Prize(string slot, out Image back, out Image picture, out Label amount)
    {
        back = Sheet(slot, 1.2f);
        picture = Blank();
        var number = Title("", 110, out amount).Spanning(Anchor.BottomLeft, new(1, 0.36f), 8, 0, 8, 8);
        amount.SmallestSize = 16;
        return new RectNode("Content")
        {
            new RectNode("Field") { back }.Filling(),
            new RectNode("Picture") { picture }.Spanning(new(0.1f, 0.34f), new(0.9f, 0.94f)),
            number,
        }.Filling();
    }

    /// <summary>A prize that says what it is, above its picture.</summary>
    public RectNode NamedPrize(string slot, out Image picture, out Label amount, out Label name)
    {
        var prize = Prize(slot, out _, out picture, out amount);
        picture.Rect.Spanning(new(0.1f, 0.31f), new(0.9f, 0.76f));
        prize.Add(PrizeName(out name));
        return prize;
    }

    public RectNode PrizeName(out Label name)
    {
        var title = Title("", 62, out name).Spanning(new(0.07f, 0.755f), new(0.93f, 0.925f));
        name.SmallestSize = 16;
        return title;
    }

    /// <summary>A square for any piece of equipment.</summary>
    public PlayerStuffPicture Piece()
    {
        GameIcons.NeedFolder(world, "equipment/icons");
        GameIcons.NeedFolder(world, "equipment/slots");
        var picture = new PlayerStuffPicture
        {
            RarityBack = Blank(), Preview = Blank(),
        };
        _ = new RectNode("Piece") { picture, picture.RarityBack, new RectNode("Icon") { picture.Preview }.Spanning(new(0.07f), new(0.93f)) };
        return picture;
    }

    /// <summary>Any weapon in any evolution, large and a little tilted.</summary>
    public WeaponPortrait Portrait(float width, float height)
    {
        foreach (var drawing in GameIcons.Config.Weapons.SelectMany(static icons => icons.LevelingTree))
            _ = world.Drawings[drawing];
        var picture = Blank();
        var portrait = new WeaponPortrait { Picture = new() { Picture = picture } };
        _ = new RectNode("Portrait") { portrait, portrait.Picture, picture }.Sized(width, height).Turned(8);
        return portrait;
    }
}
