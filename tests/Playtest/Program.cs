/*
 * Does one job, chosen in this order: measuring sounds, a monkey's run, or a script, which a
 * Supervisor runs unless a handover file is given and a Player plays it here.
 */
using Zorvel.Playtest;
using Zorvel.Playtest.Monkeys;
using Zorvel.Playtest.Sounds;

try
{
    var options = Options.Parse(args);
    if (options.Measured.Count > 0)
    {
        foreach (var file in options.Measured)
            Console.WriteLine(SoundReport.Of(file));
        return 0;
    }
    if (options.MonkeySteps > 0)
        return new LongRun(options).Play();
    var steps = Step.ReadAll(options.Script);
    return options.HandoverFile == null ? new Supervisor(options, steps).Run() : new Player(options, steps, Console.WriteLine).Run();
}
catch (Exception error) when (error is ScriptException or IOException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
