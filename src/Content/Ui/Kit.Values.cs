using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Counters;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>An icon with its amount.</summary>
    public RectNode Counter(string icon, string amount, out Label number) => new RectNode(icon)
    {
        new RectNode("Frame") { Sheet("bar-frame", 1.12f) }.Filling(left: 34),
        Icon(icon, 92).Pinned(Anchor.Left, -4),
        Title(amount, 54, out number).Filling(left: 88, right: 26, bottom: 4),
    }.Sized(230, 72);

    /// <summary>A counter with a green plus, all of which is the button to get more.</summary>
    public RectNode Wallet(string icon, out Label number, out DefaultButton more)
    {
        var counter = Counter(icon, "0", out number);
        number.Rect.Filling(left: 84, right: 56, bottom: 4);
        counter.Add(new RectNode("Plus") { Sheet("button-go", 0.42f), Icon("plus", 34).Pinned(Anchor.Middle, 0, 3) }.Sized(58, 64).Pinned(Anchor.Right, 4));
        counter.Add(more = new DefaultButton());
        counter.Name = $"More {icon}";
        return counter.Sized(249, 72);
    }

    /// <summary>The player's tickets on one page; the counter leads to more of them.</summary>
    public AdsTicketsCounterUI TicketsCounter(PageId page)
    {
        var node = Wallet("ticket", out var number, out var more);
        var spent = Title("", 54, out var spentText, "FF6A55").Sized(160, 64).Pinned(Anchor.Middle, 14);
        var animator = new SpentTicketsCounterAnimator { SpendText = spentText };
        var counter = new AdsTicketsCounterUI { CounterText = number, RedirectButton = more, SpentAnimator = animator };
        node.Find("ticket")!.Add(new FlightTarget { Bar = CoinBarType.adsTickets, Page = page });
        spent.Add(animator);
        node.Add(spent);
        node.Add(counter);
        return counter;
    }

    /// <summary>A bar that is filled up to a value from 0 to 1.</summary>
    public RectNode Bar(float value, out ProgressBar bar, string fill = "bar-fill")
    {
        var content = new RectNode("Fill") { Sheet(fill) }.Filling();
        bar = new ProgressBar(content) { LeastWidth = 60, Value = value };
        return new RectNode("Bar") { Sheet("bar-frame"), bar, content }.Sized(300, 64);
    }

    /// <summary>An icon and a value beside it.</summary>
    public RectNode Fact(string icon, float size, out Label value) => new RectNode("Fact")
    {
        new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.06f },
        Icon(icon, size * 1.1f),
        Title("", size, out value),
    };

    /// <summary>The same for a small place: a large icon that says what the number is, and a number that shrinks to fit.</summary>
    public RectNode Measure(string icon, float size, out Label number) => new RectNode("Measure")
    {
        Icon(icon, size * 1.25f).Pinned(Anchor.Left, -size * 0.1f),
        Title("", size, out number, alignment: Anchor.Left).Filling(left: size * 1.2f),
    };

    /// <summary>A coin and a number, in the middle.</summary>
    public RectNode PriceLine(float size, string? icon, out Label price)
    {
        var line = new RectNode("Price") { new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.08f } };
        if (icon != null)
            line.Add(Icon(icon, size * 1.15f));
        line.Add(Icon("coin", size * 0.95f));
        line.Add(Title("", size, out price));
        return line;
    }

    /// <summary>Marks that light up one after the other.</summary>
    public RectNode Pips(int count, float size, out IReadOnlyList<Node> lit)
    {
        var row = new RectNode("Pips") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = -size * 0.02f } };
        var marks = new List<Node>();
        for (var i = 0; i < count; i++)
        {
            var mark = Picture("pip").Filling().Asleep();
            marks.Add(mark);
            row.Add(new RectNode("Stage") { Picture("pip-empty").Filling(), mark }.Sized(size * 28 / 36, size));
        }
        lit = marks;
        return row;
    }

    /// <summary>A sunk strip with a picture that comes later and a number beside it.</summary>
    public RectNode Tray(string name, float width, float height, out Image picture, out Label number)
    {
        picture = Blank();
        return new RectNode(name)
        {
            Sheet("slot", MathF.Min(1, height / 110)),
            new RectNode("Picture") { picture }.Sized(height * 0.86f, height * 0.86f).Pinned(Anchor.Left, height * 0.1f),
            Title("", height * 0.52f, out number).Filling(left: height * 1.06f, right: 14, bottom: 4),
        }.Sized(width, height);
    }

    /// <summary>The same with one of the icons.</summary>
    public RectNode Tray(string icon, float width, float height, out Label number)
    {
        var tray = Tray(icon, width, height, out var picture, out number);
        picture.Sprite = Sprite($"icon-{icon}");
        return tray;
    }
}
