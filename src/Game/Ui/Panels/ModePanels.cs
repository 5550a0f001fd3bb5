using System.Runtime.CompilerServices;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Flights;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Panels;

/// <summary>The panels that are open as long as their mode runs. Its first state opens them, and nobody needs one before that.</summary>
public sealed class ModePanels
{
    public ZorvelGamePanel GamePanel { get => Opened(field); set; }

    public CoinsFlightPanel CoinsFlightPanel { get => Opened(field); set; }

    public FinalCurtainUI FinalCurtain { get => Opened(field); set; }

    /// <summary>The home screen of the classic mode.</summary>
    public ZorvelPreLevelPanel PreLevelPanel { get => Opened(field); set; }

    /// <summary>The home screen of the boss mode.</summary>
    public ZorvelBossPreLevelPanel BossPreLevelPanel { get => Opened(field); set; }

    private static T Opened<T>(T? panel, [CallerMemberName] string name = "") where T : class =>
        panel ?? throw new InvalidOperationException($"{name} is not open in this mode yet.");
}
