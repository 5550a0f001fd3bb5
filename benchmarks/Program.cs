using System.Diagnostics;
using Engine.Benchmarks;
using Engine.Tests;

// Each benchmark measures both sides of a comparison in the same run and prints their ratio.
// Without names all run: dotnet run -c Release --project benchmarks [sprites] [physics] [allocation] [crowd] [battle] [frames] [start] [player] [worlds]
Dictionary<string, Action> benchmarks = new()
{
    ["sprites"] = SpriteBenchmark.Run,
    ["physics"] = PhysicsBenchmark.Run,
    ["allocation"] = AllocationBenchmark.Run,
    ["crowd"] = CrowdBenchmark.Run,
    ["battle"] = BattleBenchmark.Run,
    ["frames"] = FrameBenchmark.Run,
    ["start"] = StartBenchmark.Run,
    ["player"] = PlayerBenchmark.Run,
    ["worlds"] = WorldsBenchmark.Run,
};

if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
{
    using var screen = new VirtualScreen(540, 960);
    var again = new ProcessStartInfo("dotnet", [typeof(SpriteBenchmark).Assembly.Location, .. args]);
    again.Environment["DISPLAY"] = screen.Display;
    using var program = Process.Start(again)!;
    program.WaitForExit();
    return program.ExitCode;
}

foreach (var name in args.Length > 0 ? args : [.. benchmarks.Keys])
{
    Console.WriteLine($"{name}:");
    benchmarks[name]();
}
return 0;
