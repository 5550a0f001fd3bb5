using Zorvel.Content.Tests.Shop;
using Zorvel.Offers;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Offers;

/// <summary>How a customer meets offers.</summary>
internal static class Offered
{
    /// <summary>Until a close button that is held back has come.</summary>
    public const float Patience = 3.2f;

    /// <summary>The one that is open, if any.</summary>
    public static OfferWindow? Popup(this Customer customer) => customer.Game.All<OfferWindow>().SingleOrDefault();

    public static void Allow(this Customer customer, params PopupStep[] popups) => customer.Game.Get<MutedPopups>().MuteAllBut(popups);

    public static void Tap(this Customer customer, string name) => customer.Game.TapThrough(name);

    /// <summary>Closes the popup, if one has come; whether one had.</summary>
    public static bool Refuse(this Customer customer)
    {
        customer.Game.Play(0.2f);
        if (customer.Popup() == null)
            return false;
        customer.Game.Play(Patience);
        customer.Tap("No, thanks");
        return true;
    }

    /// <summary>Moves the calendar on, and lets the game notice.</summary>
    public static void Wait(this Customer customer, double hours)
    {
        customer.Game.World.Clock.Shift(TimeSpan.FromHours(hours));
        customer.Game.Play(1.1f);
    }

    public static void ComeTo(this Customer customer, int level)
    {
        customer.Game.Get<GeneralProgressService>().LevelShowNumber = level;
        customer.ComeHomeAgain();
    }
}
