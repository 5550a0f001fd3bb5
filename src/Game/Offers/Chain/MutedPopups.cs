using Zorvel.DevTools;

namespace Zorvel.Offers;

/// <summary>The popups that a tester has told not to come by themselves. Their buttons and cards work as ever.</summary>
public sealed class MutedPopups(World world)
{
    private const string Key = "debug_muted_popups_key";

    private readonly DebugSettings _settings = new(world);

    public bool Contains(PopupStep step) => _settings.Get<PopupStep[]>(Key, []).Contains(step);

    public void MuteAllBut(params IEnumerable<PopupStep> wanted) => _settings.Save(Enum.GetValues<PopupStep>().Except(wanted).ToArray(), Key);
}
