using Zorvel.Desktop;

return new CommandLine().Run(args, Play, Console.Out, Console.Error);

static void Play(LaunchOptions options)
{
    using var claim = Claim(options);
    var userFolder = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify);
    using var program = new ZorvelProgram(options with { UserFolder = userFolder });
    program.Play();
}

// Who starts the game by its icon has no terminal to read the reason on.
static IDisposable? Claim(LaunchOptions options)
{
    try
    {
        return new DataFolder(options.DataFolder).Claim();
    }
    catch (FolderInUseException)
    {
        using var program = new ZorvelProgram(options with { DataFolder = "" });
        program.OnlyTell("ui/notice/runsAlready");
        throw;
    }
}
