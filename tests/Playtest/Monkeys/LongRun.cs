namespace Zorvel.Playtest.Monkeys;

/// <summary>
/// Monkey after monkey, each with the next seed and a save of its own: lessons come only once in a save, and the script of a fault
/// stays short.
/// </summary>
internal sealed class LongRun(Options options)
{
    private const int StepsOfOne = 2500;

    /// <summary>Prints how it goes, and gives the program's exit code.</summary>
    public int Play()
    {
        var (seen, faults, played) = (new SortedDictionary<string, int>(), 0, TimeSpan.Zero);
        for (var (done, seed) = (0, options.Seed ?? 1); done < options.MonkeySteps; seed++)
        {
            var steps = Math.Min(StepsOfOne, options.MonkeySteps - done);
            var outcome = Monkey.Play(seed, options.Level, steps, options.IsSilent);
            foreach (var fault in outcome.Faults)
                Tell(fault, $"monkey-{options.Level}-{seed}-{++faults}.txt");
            foreach (var (screen, times) in outcome.Seen)
                seen[screen] = seen.GetValueOrDefault(screen) + times;
            (done, played) = (done + steps, played + outcome.Played);
            Console.WriteLine($"Seed {seed}: {done} steps, {played.TotalHours:0.0} hours of play, {faults} faults so far");
        }
        Console.WriteLine($"Seen: {string.Join(", ", seen.Select(static screen => $"{screen.Key} {screen.Value}"))}");
        return faults == 0 ? 0 : 1;
    }

    private void Tell(Fault fault, string name)
    {
        var file = Path.Combine(Directory.CreateDirectory(options.PictureFolder).FullName, name);
        File.WriteAllText(file, fault.Script);
        Console.WriteLine($"FAULT {fault.Text}\nBefore it:\n{fault.LastLines}\nRepeated by {file}\n");
    }
}
