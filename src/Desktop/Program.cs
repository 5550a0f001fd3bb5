using Zorvel.Desktop;

StartingConsole.Join();
return new CommandLine().Run(args, Play, Console.Out, Console.Error);

static void Play(LaunchOptions options)
{
    try
    {
        using var claim = new DataFolder(options.DataFolder).Claim();
        var userFolder = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        using var program = new ZorvelProgram(options with { UserFolder = userFolder });
        program.Play();
    }
    catch (FolderInUseException)
    {
        Tell(options, "ui/notice/runsAlready");
        throw;
    }
    catch (BuildSettingsException error)
    {
        Tell(options, "ui/notice/buildSettings", error.Message);
        throw;
    }
}

// Who starts the game by its icon has no terminal to read the reason on.
static void Tell(LaunchOptions options, string textKey, string note = "")
{
    using var program = new ZorvelProgram(options with { DataFolder = "" });
    program.OnlyTell(textKey, note);
}
