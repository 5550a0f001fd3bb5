/*
 * Sends one ticket from the screen's zero point to the ads ticket bar of the given page, with a
 * sound at the start and another handed over as the flight's callback.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Flights;

/// <summary>Shows where bought tickets have gone: one of them flies to the counter.</summary>
public sealed class TicketFlight(IAudioService audio, CoinFlightHandler flights)
{
    public void Fly(PageId page, bool isHeard = true)
    {
        Play(UISoundType.CollectTickets);
        flights.SpawnCoin(Vector2.Zero, CoinType.tickets, () => Play(UISoundType.CollectTicketsHit), PositionType.screen, CoinBarType.adsTickets, page);

        // Both sounds pass through here, so a false isHeard mutes them while the ticket still
        // flies.
        void Play(UISoundType sound)
        {
            if (isHeard)
                audio.PlaySound(sound);
        }
    }
}
