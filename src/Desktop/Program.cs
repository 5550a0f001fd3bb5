using Zorvel.Desktop;

try
{
    var options = LaunchOptions.Parse(args);
    using var program = new ZorvelProgram(options);
    program.Play();
    return 0;
}
catch (Exception error) when (error is WindowException or ArgumentException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
