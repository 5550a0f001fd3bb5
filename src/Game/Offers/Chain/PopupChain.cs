using Zorvel.Framework.Logging;

namespace Zorvel.Offers;

/// <summary>Lets the popups that are due before a level come one by one.</summary>
public sealed class PopupChain(World world, Container container, OfferPopups offerPopups, MutedPopups muted)
{
    /// <summary>Whatever goes wrong in one of them, the next one has its turn and the player can start.</summary>
    public async Task Run(CancellationToken token)
    {
        foreach (var popup in container.ResolveAll<IPreLevelPopup>().OrderBy(static popup => popup.Step))
        {
            // One that a video has brought, or that the player has opened, is not covered.
            if (offerPopups.IsAnyOpen)
                await world.Waits.While(() => offerPopups.IsAnyOpen, token);
            token.ThrowIfCancellationRequested();
            try
            {
                if (!muted.Contains(popup.Step))
                    await popup.TryShow();
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Log.App.Error($"{popup.GetType().Name} failed before the level", error);
            }
        }
    }
}
