/*
 * Makes the five offer buttons of the home screen and the two corner places they can stand in.
 * Places collects the buttons from Buttons, puts them all under the left place and hands them with
 * both places to OffersButtonsResolver. Dress gives each button component a node of the same size
 * as a place. Those nodes start asleep, so no offer shows until its button is woken.
 */
using Zorvel.Content.Ui;
using Zorvel.Offers;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Offers.Fuel;
using Zorvel.Offers.StarterPack;
using Zorvel.Offers.Tickets;

namespace Zorvel.Content.Templates;

/// <summary>The two places for offers in the upper corners of the home screen.</summary>
internal static class OfferButtonsLayout
{
    private const float Width = 168;
    private const float Height = 188;

    public static RectNode Places(World world)
    {
        // Buttons is a lazy iterator that makes new buttons on each pass. Without the array, the
        // left place and the resolver would each get a different set.
        var buttons = Buttons(world).ToArray();
        var left = new RectNode("Left") { buttons.Select(static button => button.Node) }.Sized(Width, Height).Pinned(Anchor.TopLeft, 26, -150);
        // Starts empty: the resolver has both places and the buttons, so it can move one over
        // here.
        var right = new RectNode("Right").Sized(Width, Height).Pinned(Anchor.TopRight, -20, -150);
        return new RectNode("Offers") { new OffersButtonsResolver { Buttons = buttons, Places = [left, right] }, left, right }.Filling();
    }

    /// <summary>The foremost first.</summary>
    private static IEnumerable<BaseOfferButton> Buttons(World world)
    {
        yield return Dress(world, "No-ads tickets offer", "ui/icon-no-ads", new NoAdsTicketsOfferButton());
        yield return Dress(world, "Tickets offer", "shop/tickets-2", new TicketsOfferButton());
        yield return Dress(world, "Starter pack offer", "ui/icon-gift", new StarterPackOfferButton());
        yield return Dress(world, "Evolution pack", "ui/icon-evolution", new EvoPackOfferButton());
        yield return Dress(world, "Fuel offer", "shop/fuel-2", new FuelOfferButton());
    }

    /// <summary>Dresses a button; its picture is the image of its child "Picture".</summary>
    private static BaseOfferButton Dress(World world, string name, string drawing, BaseOfferButton button)
    {
        // The label that comes out as "left" is the remaining time, not a side; the Countdown
        // below writes into it.
        var kit = Kit.Of(world);
        var picture = new Image { Sprite = world.Drawings[drawing].Whole, KeepsRatio = true, IsRayCastTarget = false };
        var time = kit.Title("", 33, out var left).Filling(6, 2, 6, 4);
        var shine = new Shine { Width = 0.25f, Color = Color.White.WithAlpha(0.35f) };
        button.ShowDuration = 0.2f;
        // The node needs no variable, since adding the button to it makes it reachable as
        // button.Node. Throbbing sits on the picture's node alone, so the card and the time keep
        // still.
        _ = new RectNode(name)
        {
            button,
            new RectNode("Card") { kit.Sheet("card-offer", 0.5f), shine, new Glints(shine) }.Filling(bottom: 20),
            new RectNode("Picture") { picture, new Throbbing() }.Sized(128, 128).At(0, 20),
            new RectNode("Time") { kit.Sheet("bar-frame", 0.75f), new Countdown { Text = left }, time }.AlongBottom(50, -8),
        }.Sized(Width, Height).Asleep();
        return button;
    }
}
