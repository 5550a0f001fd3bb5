using Engine.Benchmarks;

// Each benchmark measures both sides of a comparison in the same run and prints their ratio.
// Without names all run: dotnet run -c Release --project benchmarks [sprites] [physics] [allocation] [crowd]
Dictionary<string, Action> benchmarks = new()
{
    ["sprites"] = SpriteBenchmark.Run,
    ["physics"] = PhysicsBenchmark.Run,
    ["allocation"] = AllocationBenchmark.Run,
    ["crowd"] = CrowdBenchmark.Run,
};

foreach (var name in args.Length > 0 ? args : [.. benchmarks.Keys])
{
    Console.WriteLine($"{name}:");
    benchmarks[name]();
}
