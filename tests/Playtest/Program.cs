using Zorvel.Playtest;

try
{
    var options = Options.Parse(args);
    var steps = Step.ReadAll(options.Script);
    return options.HandoverFile == null ? new Supervisor(options, steps).Run() : new Player(options, steps).Run();
}
catch (Exception error) when (error is ScriptException or IOException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
