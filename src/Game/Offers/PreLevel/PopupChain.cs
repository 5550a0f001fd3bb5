using Zorvel.Framework.Logging;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Offers;

/// <summary>Lets the popups that are due before a level come one by one, and none over a lesson.</summary>
public sealed class PopupChain(World world, Container container, OfferPopups offerPopups, MutedPopups muted)
{
    /// <summary>Whatever goes wrong in one of them, the next one has its turn and the player can start.</summary>
    public async Task Run(CancellationToken token)
    {
        foreach (var popup in container.ResolveAll<IPreLevelPopup>().OrderBy(static popup => popup.Step))
        {
            if (muted.Contains(popup.Step))
                continue;
            if (offerPopups.WouldDisturb)
                await world.Waits.While(() => offerPopups.WouldDisturb, token);
            token.ThrowIfCancellationRequested();
            try
            {
                await popup.TryShow();
            }
            catch (Exception error) when (!token.IsCancellationRequested)
            {
                Log.App.Error($"{popup.GetType().Name} failed before the level", error);
            }
        }
    }
}

/// <summary>Something that may come up on the home screen before the next level can be started. To be bound is enough to be asked.</summary>
public interface IPreLevelPopup
{
    PopupStep Step { get; }

    /// <summary>Ends at once if nothing is due, else when the next one may come.</summary>
    Task TryShow();
}
