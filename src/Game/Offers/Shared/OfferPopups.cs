using Zorvel.Framework.Panels;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Offers;

/// <summary>Opens the windows of offers, and destroys them when they have closed.</summary>
public sealed class OfferPopups(
    World world, Container container, IPanelService panelService, TutorialService tutorials, NarrativeTutorialPanelService narrator,
    ModeChange modeChange)
{
    private readonly HashSet<PanelName> _open = [];

    public bool IsAnyOpen => _open.Count > 0;

    /// <summary>Whether a popup that came by itself now would cover another offer or a lesson, or go at once with its mode.</summary>
    public bool WouldDisturb => IsAnyOpen || tutorials.IsTeaching || narrator.IsSpeaking || modeChange.IsChanging;

    public Task UntilAllClosed(CancellationToken token) => world.Waits.While(() => IsAnyOpen, token);

    /// <summary>Ends when the window is gone; at once if it is open already.</summary>
    /// <param name="name">Of its panel.</param>
    /// <param name="byPlayer">Whether he asked for it; else its close button comes late.</param>
    /// <param name="prepare">Is given the window before it opens.</param>
    public async Task Show<T>(PanelName name, bool byPlayer, Action<T>? prepare = null) where T : OfferWindow
    {
        if (!_open.Add(name))
            return;
        T? window = null;
        try
        {
            window = await panelService.GetPanel<T>(name, container);
            prepare?.Invoke(window);
            window.Open(byPlayer);
            await world.Waits.Until(() => window.IsClosed || !Exists(window));
        }
        finally
        {
            _open.Remove(name);
            if (Exists(window))
                panelService.DestroyPanel<T>();
        }
    }
}
