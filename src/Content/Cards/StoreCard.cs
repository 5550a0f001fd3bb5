/*
 * Puts a question about a purchase on a card and hands the answer back as a bool. Ask loads the
 * drawings, builds the window, lets Card.Put show it over the paused game, and waits until a
 * button has filled in the answer that both share through a callback. Then the card goes first and
 * its drawings after it. NameOf and Window only prepare what is shown.
 */
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Content.Cards;

/// <summary>The question of our own store, which takes no real money and says so.</summary>
public static class StoreCard
{
    private const int Order = 15000;

    /// <summary>Whether the player wants to buy; the game stands still until he has answered.</summary>
    /// <param name="count">Of a pack; 0 for all else.</param>
    public static async Task<bool> Ask(World world, ShopType kind, int count, string price)
    {
        // Released when the method ends, so after Card.Remove has waited for the last frame that
        // shows the card. Without that wait the window would lose its drawings while still on
        // screen.
        using var drawings = await world.Drawings.Load(Kit.Drawings);
        // Null means that no button has been pressed yet; the wait below depends on telling that
        // from a refusal.
        bool? answer = null;
        // A count of 10 adds " x10" to the translated name; 0 adds nothing.
        var name = VexoKit.getLocalizedString(NameOf(kind)) + (count > 0 ? $" x{count}" : "");
        // The first answer stays: if Cancel has set false, a press on Pay before the card is gone
        // changes nothing.
        var window = Window(Kit.Of(world), name, price, pays => answer ??= pays);
        var card = Card.Put(world, nameof(StoreCard), Order, window);
        world.Events.Add(nameof(StoreCard), "asks", $"{price} for {name}");
        await world.Waits.Until(() => answer != null);
        await Card.Remove(world, card);
        return answer == true;
    }

    /// <summary>
    /// Gives the key of a text, not the text itself. The three offers without ads share one name,
    /// and a kind that is not listed gets the general title instead of an exception, so a new kind
    /// needs its own line here to be named properly.
    /// </summary>
    private static string NameOf(ShopType kind) => kind switch
    {
        ShopType.GemsCurrency => "ui/shop/gems",
        ShopType.BossKeyCurrency => "ui/shop/keys",
        ShopType.FuelCurrency => "ui/shop/fuel",
        ShopType.AdsTicketCurrency => "ui/shop/tickets",
        ShopType.StarterPackOffer => Localization.StarterPack.STARTER_PACK,
        ShopType.GameBoostOffer => Localization.GameBoost.TITLE,
        ShopType.DailyOffer => Localization.NoAdsOffer.DAILY_OFFER,
        ShopType.EvoPackOffer => Localization.EvoOffer.HEADER,
        ShopType.FuelOffer => Localization.Fuel.ENERGY_PACK,
        ShopType.NoAdsTicketsOffer => Localization.Tickets.HEADER,
        ShopType.TicketsOffer => Localization.Tickets.TICKETS_OFFER_HEADER,
        ShopType.NoAdsBaseOffer or ShopType.NoAdsPremiumOffer or ShopType.NoAdsDeltaOffer => Localization.NoAdsOffer.NO_ADS,
        _ => Localization.Shop.BEST_CHOICE,
    };

    private static RectNode Window(Kit kit, string name, string price, Action<bool> answer)
    {
        var title = kit.Words("", 72, Anchor.Middle);
        // The name is already translated and may carry a count, so it is set as text and not
        // passed to Words as a key.
        title.Need<Label>().Text = name;
        var words = kit.Words("ui/store/no_money", 44, Anchor.Middle, Kit.Brown);
        words.Need<Label>().Wraps = true;
        var cancel = kit.Button("Cancel", 370, 160, ButtonLook.Plain, () => answer(false)).Saying("ui/store/cancel");
        cancel.Add(new EscapeKey());
        var pay = kit.Button("Pay", "ui/store/pay", 370, 160, () => answer(true));
        pay.Add(new Payment());
        // The rows meet without overlapping: the title takes 60 to 160 from the top, the price 160
        // to 320, the words 320 to 520. The buttons are 370 wide and 400 apart, which leaves 30
        // between them.
        return kit.Panel(
            VexoKit.getLocalizedString("ui/store/title"), null,
            title.Sized(780, 100).Pinned(Anchor.Top, 0, -60),
            kit.Title(price, 130, Kit.Yellow).Sized(700, 160).Pinned(Anchor.Top, 0, -160),
            words.Sized(780, 200).Pinned(Anchor.Top, 0, -320),
            cancel.Pinned(Anchor.Bottom, -200, 16),
            pay.Pinned(Anchor.Bottom, 200, 16)).Sized(940, 860);
    }

    private sealed class Payment : Component, IFinal;
}
