using Engine.Benchmarks;

// Each benchmark measures both sides of a comparison in the same run and prints their ratio.
// Without names all run: dotnet run -c Release --project benchmarks [physics]
Dictionary<string, Action> benchmarks = new()
{
    ["physics"] = PhysicsBenchmark.Run,
};

foreach (var name in args.Length > 0 ? args : [.. benchmarks.Keys])
{
    Console.WriteLine($"{name}:");
    benchmarks[name]();
}
