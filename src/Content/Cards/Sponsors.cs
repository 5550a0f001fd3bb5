using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Content.Cards;

/// <summary>Who advertises on our own cards. They take turns, also after a restart.</summary>
public static class Sponsors
{
    private const string Turn = "SponsorTurn";

    public static IReadOnlyList<Sponsor> All { get; } =
    [
        new("wheel", "ui/ad/02", "ui/ad/03", (3.3f, SoundType.CreaturesSteam), (3.75f, SoundType.CreaturesBalloonPop)),
        new("cook", "ui/ad/04", "ui/ad/05", (3.8f, SoundType.CreaturesBirdDeath)),
        new("tent", "ui/ad/06", "ui/ad/07", (3, SoundType.CreaturesDeath), (3.8f, UISoundType.SmallReward)),
        new("bunker", "ui/ad/08", "ui/ad/09", (3.5f, UISoundType.Swoosh), (3.85f, SoundType.CreaturesJumpScream)),
        new("hand", "ui/ad/10", "ui/ad/11", (3.68f, SoundType.CreaturesBalloonPop), (4.1f, UISoundType.SmallReward)),
        new("run", "ui/ad/12", "ui/ad/13", (3.4f, SoundType.CreaturesMachineDeath), (4, UISoundType.SmallReward)),
    ];

    public static Sponsor Next(Storage storage)
    {
        var turn = storage.GetInt(Turn);
        storage.Set(Turn, turn + 1);
        return All[turn % All.Count];
    }
}

/// <param name="Film">A drawing among the ads, which moves.</param>
/// <param name="Name">The key of the text, as for the slogan.</param>
/// <param name="Sounds">With their seconds of the film.</param>
public sealed record Sponsor(string Film, string Name, string Slogan, params IReadOnlyList<(float Time, Enum Sound)> Sounds);
