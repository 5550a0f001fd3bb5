using Zorvel.Framework.Builds;

namespace Zorvel.Ui.PreLevel;

/// <summary>The popups that a tester has told not to come by themselves. Their buttons and cards work as ever.</summary>
public sealed class MutedPopups(World world)
{
    private const string Key = "debug_muted_popups_key";

    private readonly DebugSettings _settings = new(world);

    public bool Contains(PopupStep step) => _settings.Get<PopupStep[]>(Key, []).Contains(step);

    public void MuteAllBut(params IEnumerable<PopupStep> wanted) => _settings.Save(Enum.GetValues<PopupStep>().Except(wanted).ToArray(), Key);
}

/// <summary>The popups that come by themselves before a level, in the order in which they come.</summary>
public enum PopupStep
{
    RateUs,
    Experience,
    EvolutionPack,
    NoAdsTickets,
    Tickets,
    StarterPack,
    Fuel,
    GameBoost,
}
