using Zorvel.Application;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Playtest;

/// <summary>For tests that are about something else: whatever save the game finds, its player has the intro and the lessons behind him.</summary>
internal static class PastLessons
{
    private const string All = "all";
    private const string Intro = "intro";

    /// <summary>Before the game starts.</summary>
    /// <param name="ahead">What is left as the save has it: flags of <see cref="TutorialStatesData"/>, "intro", or "all".</param>
    public static void Give(World world, params IReadOnlyList<string> ahead)
    {
        if (ahead.Contains(All))
            return;
        var flags = typeof(TutorialStatesData).GetFields();
        string[] known = [Intro, .. flags.Select(flag => flag.Name)];
        if (ahead.Except(known).FirstOrDefault() is { } unknown)
            throw new ArgumentException($"There is no lesson {unknown}, only {All}, {string.Join(", ", known)}.");
        world.Events.Written += Hear;

        void Hear(EventLine line)
        {
            if (line is not { Happened: "enters", Value: nameof(WarmupState) })
                return;
            // While nobody listens, events cost no time.
            world.Events.Written -= Hear;
            foreach (var flag in flags.Where(flag => !ahead.Contains(flag.Name)))
                flag.SetValue(world.Container.Resolve<ITutorialProgress>().Model.States, true);
            if (!ahead.Contains(Intro))
                world.Container.Resolve<ICommonProgress>().Model.IsStoryWasShown = 1;
        }
    }
}
