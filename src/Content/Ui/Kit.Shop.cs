using Zorvel.Content.Loading;
using Zorvel.Framework.Ui;
using Zorvel.Offers.Tickets;
using Zorvel.Ui;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A counter with a green plus, all of which is the button to get more.</summary>
    public RectNode Wallet(string icon, out Label number, out DefaultButton more)
    {
        var counter = Counter(icon, "0", out number);
        number.Rect.Filling(left: 84, right: 56, bottom: 4);
        counter.Add(new RectNode("Plus") { Frame("button-go", 0.42f), Icon("plus", 34).Pinned(Anchor.Middle, 0, 3) }.Sized(58, 64).Pinned(Anchor.Right, 4));
        counter.Add(more = new DefaultButton());
        counter.Name = $"More {icon}";
        return counter.Sized(249, 72);
    }

    /// <summary>What a reward costs: a video, or a ticket in its place.</summary>
    public (RectNode Video, UITicketsGroup Tickets) VideoOrTicket(float size)
    {
        var ticket = Icon("ticket", size).Asleep();
        var tickets = new UITicketsGroup { TicketIcon = ticket.Need<Image>() };
        ticket.Add(tickets);
        return (Icon("video", size), tickets);
    }

    /// <summary>Turns while a video is being fetched.</summary>
    public RectNode Clock(float size)
    {
        var clock = Icon("clock", size);
        clock.Add(new Spinner(-200));
        return clock;
    }

    /// <summary>The player's tickets on one page; the counter leads to more of them.</summary>
    public AdsTicketsCounterUI TicketsCounter(PageId page)
    {
        var node = Wallet("ticket", out var number, out var more);
        var spent = Title("", 54, out var spentText, "FF6A55").Sized(160, 64).Pinned(Anchor.Middle, 14);
        var animator = new SpentTicketsCounterAnimator { SpendText = spentText };
        var counter = new AdsTicketsCounterUI
        {
            PageId = page, CounterText = number, TargetFlyingTransform = node.Find("ticket")!, RedirectButton = more, SpentAnimator = animator,
        };
        spent.Add(animator);
        node.Add(spent);
        node.Add(counter);
        return counter;
    }
}
