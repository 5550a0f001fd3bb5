using Zorvel.Desktop;

return new CommandLine().Run(args, Play, Console.Out, Console.Error);

static void Play(LaunchOptions options)
{
    using var claim = new DataFolder(options.DataFolder).Claim();
    using var program = new ZorvelProgram(options);
    program.Play();
}
