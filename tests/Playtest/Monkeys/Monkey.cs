/*
 * Picks weighted random deeds and carries them out until the steps are used up. Each deed runs
 * through Try, which checks the money afterwards and turns an exception into a fault and a
 * restart. From time to time a SoberPlayer has to start a battle, which shows whether the game can
 * still be played. Every action passes through Do, so the sitting's script is complete, and one
 * Random serves the monkey and its fingers, so a seed fixes all choices.
 */
using Zorvel.Gameplay.Enemies;
using Zorvel.Modes.Classic;

namespace Zorvel.Playtest.Monkeys;

/// <summary>
/// Plays the whole game by chance, with all lessons and popups. All that it does is a line of a script, so whatever it finds can be
/// played again.
/// </summary>
public sealed class Monkey
{
    private const int StepsBetweenChecks = 400;

    /// <summary>So many deeds after which no screen comes look like a dead end, which the next restart would hide.</summary>
    private const int DeadEnd = 40;

    private const int LongestLuck = 20;

    /// <summary>By the seed. On a slow machine the next tap comes before the window that the last one asked for.</summary>
    private static readonly int[] LoadFrames = [1, 7, 20];

    /// <summary>
    /// Pick gives each entry the same chance, so in these arrays a repeated entry is likelier:
    /// "0.3" comes up in 2 of 9 cases.
    /// </summary>
    private static readonly string[] Waits = ["0.05", "0.1", "0.2", "0.3", "0.3", "0.5", "0.5", "1", "2"];
    /// <summary>
    /// From a minute to eight days ahead, and up to a day back.
    /// </summary>
    private static readonly int[] ShiftsInMinutes = [1, 1, 5, 5, 30, 180, 1440, 1440, 11520, -1, -60, -1440];
    private static readonly string[] StoreSteps = ["ask", "ask", "ask", "yes", "yes", "no", "decline", "pending", "pays", "pays"];
    private static readonly string[] Names = ["Pan", "\"  \"", "<b>{0}</b>", "Сергей", "WWWWWWWWWWWWWWWWWWWWWWWWWWWWWWWW"];
    /// <summary>
    /// With "Service" added these are the names of types that the script calls, so they must follow
    /// any renaming there.
    /// </summary>
    private static readonly string[] Purses = ["GeneralCoins", "GeneralCoins", "GeneralCoins", "HardCurrency", "GearsCurrency", "DustCurrency"];
    private static readonly int[] PressedKeys = [Keys.Enter, Keys.Escape, Keys.Backspace];

    private readonly Sitting _sitting;
    private readonly Random _random;
    private readonly Keeper _keeper;
    private readonly Fingers _fingers;

    /// <summary>Each as often as its share says.</summary>
    private readonly Action[] _deeds;

    private int _steps;
    private int _minutesShifted;

    private Monkey(Sitting sitting, int seed, string heading)
    {
        (_sitting, _random, _keeper) = (sitting, new Random(seed), new Keeper(sitting, heading));
        _fingers = new Fingers(sitting, _random);
        (int Share, Action Deed)[] deeds =
        [
            (500, () => Do(_fingers.Tap())),
            (40, Drum),
            (50, () => Do(_fingers.TapAnywhere())),
            (60, () => Do(_fingers.Drag())),
            (250, () => Do($"run {Pick(Waits)}")),
            (60, HaveLuck),
            (10, FindMoney),
            (8, () => ShiftClock(Pick(ShiftsInMinutes))),
            (8, () => Do(_random.Next(4) == 0 ? "network off" : "network on")),
            (8, () => Do($"store {Pick(StoreSteps)}")),
            (6, () => Do($"type {Pick(Names)}")),
            (6, () => Do($"key {Pick(PressedKeys)}")),
            (1, () => StartAgain("restart")),
            (2, () => StartAgain("kill")),
        ];
        // A deed is repeated as often as its share, so one even pick is enough. The shares add up
        // to 1009, so a tap is about every second deed. They weigh deeds and not steps, as Drum
        // and HaveLuck take several steps each.
        _deeds = [.. deeds.SelectMany(static deed => Enumerable.Repeat(deed.Deed, deed.Share))];
    }

    /// <param name="level">1 for a new save.</param>
    public static Outcome Play(int seed, int level, int steps, bool isSilent = true)
    {
        // The cast keeps the index from being negative for a negative seed. Seed 5 gives index 2
        // and so 20 frames.
        var loadFrames = LoadFrames[(uint)seed % LoadFrames.Length];
        using var sitting = new Sitting(new Options { Seed = seed, IsSilent = isSilent, LoadFrames = loadFrames });
        // The heading names the seed and the load frames, as the script needs the same conditions
        // to run the same way.
        var monkey = new Monkey(sitting, seed, $"# ./playtest --seed {seed} --slow {loadFrames}{(isSilent ? " --silent" : "")} SCRIPT");
        monkey.Play(level, steps);
        var keeper = monkey._keeper;
        // Gathered before the sitting is disposed at the end of this method.
        return new(keeper.Script, [.. keeper.Faults], keeper.Seen, [.. sitting.LastLines], TimeSpan.FromSeconds(sitting.Elapsed));
    }

    private void Play(int level, int steps)
    {
        if (level > 1)
            SkipTo(level);
        var (dullDeeds, nextCheck) = (0, StepsBetweenChecks);
        while (_steps < steps)
        {
            var screens = _keeper.Screens;
            Try(Pick(_deeds));
            dullDeeds = _keeper.Screens == screens ? dullDeeds + 1 : 0;
            // A check is due after 400 steps, at the end of the run, and at exactly the 40th dull
            // deed. Since the count runs on past 40, a long dull stretch brings one such check and
            // not one for each further deed.
            if (dullDeeds != DeadEnd && _steps < Math.Min(nextCheck, steps))
                continue;
            Try(LetSomebodyElseTry);
            nextCheck = _steps + StepsBetweenChecks;
        }
    }

    private void Try(Action deed)
    {
        try
        {
            deed();
            _keeper.CountMoney();
        }
        catch (Exception error)
        {
            _keeper.Complain(error.ToString());
            StartAgain("restart");
        }
    }

    /// <summary>
    /// Waits for the story and the game loop of the new save before it changes anything; the
    /// restart then begins at the new level. Level 5 sets index 4 and adds 5 * 5 * 5 = 125 to each
    /// purse, once in spite of the repeated names.
    /// </summary>
    private void SkipTo(int level)
    {
        Do("until \"StoryPanel  shown\"");
        Do("until \"enters  ZorvelGameLoopState\"");
        Do($"call GeneralProgressService.set_LevelIndex {level - 1}");
        Do($"call GeneralProgressService.set_LevelShowNumber {level}");
        foreach (var purse in Purses.Distinct())
            Do($"call {purse}Service.Add {level * level * 5}");
        Do("restart");
    }

    private void LetSomebodyElseTry()
    {
        // No answer means that the battle has started; otherwise the answer is the text of the
        // fault. To refuel, the clock goes on by an hour.
        if (new SoberPlayer(_sitting, _fingers).StartBattle(refuel: () => ShiftClock(60)) is not { } trouble)
            return;
        _keeper.Complain(trouble);
        StartAgain("restart");
    }

    /// <summary>On one spot, faster than any window opens or closes.</summary>
    private void Drum()
    {
        // Thought up once, so the 2 to 11 taps all land on the same point.
        var tap = _fingers.Tap();
        for (var taps = _random.Next(2, 12); taps > 0; taps--)
            Do(tap);
    }

    /// <summary>
    /// The exponent is what is drawn, so small and large sums are equally likely: a draw of 0.5
    /// gives 1000, and the range is 10 to just under 100000.
    /// </summary>
    private void FindMoney() =>
        Do(_sitting.State == null ? "run 1" : $"call {Pick(Purses)}Service.Add {(int)Math.Pow(10, 1 + 4 * _random.NextDouble())}");

    /// <summary>By taps alone it would never win.</summary>
    private void HaveLuck()
    {
        // Makes 1 to 20 strokes, and stops early once the fight is over, which a stroke itself may
        // bring about.
        for (var strokes = _random.Next(LongestLuck); strokes >= 0 && _sitting.IsFighting; strokes--)
        {
            Do(StrokeOfLuck());
            Do($"run {Pick(Waits)}");
        }
    }

    /// <summary>
    /// The first case that fits decides. One stroke in 25 kills the player, so that defeats occur
    /// too, and a boss goes before towers. EnemiesController is asked for only within the game loop
    /// state.
    /// </summary>
    private string StrokeOfLuck() => _sitting.State switch
    {
        _ when _random.Next(25) == 0 => "call PlayerOnTower.ForceKill",
        _ when _sitting.World.Scenes.Find<BaseBoss>(includeInactive: false) != null => "call BaseBoss.TakeDamage 20000,DirectHit",
        not ZorvelGameLoopState => "run 1",
        _ when _sitting.Get<EnemiesController>().CurrentTower.IsActivated => "call EnemiesController.CurrentTower.ForceKill",
        _ => "call LevelProgressService.AddPassedDistance 100",
    };

    private void ShiftClock(int minutes)
    {
        // The sum is kept because StartAgain has to set the whole shift at once: 5 and then -60
        // become -55 minutes.
        _minutesShifted += minutes;
        Do($"clock {minutes}m");
    }

    /// <summary>Clock and network stay as they were.</summary>
    private void StartAgain(string how)
    {
        // Read before the restart, so that the old setting can be given back afterwards.
        var isOnline = _sitting.World.Network.IsOn;
        Do(how);
        Do($"clock {_minutesShifted}m");
        Do(isOnline ? "network on" : "network off");
    }

    private void Do(string line)
    {
        // Counted before the line runs, so a line that throws uses up a step too and the run still
        // comes to an end.
        _steps++;
        _sitting.Do(line);
    }

    private T Pick<T>(T[] things) => things[_random.Next(things.Length)];
}
