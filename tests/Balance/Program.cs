using System.Diagnostics;
using Engine.Tests;
using Zorvel.Balance;

// Plays the first levels again and again, and prints how it went:
//   dotnet run -c Release --project tests/Balance [runs] [levels] [cores]
//   dotnet run -c Release --project tests/Balance one plain|good [levels] [player]    every attempt of one player
//   dotnet run -c Release --project tests/Balance battle                            what a frame of the largest battle takes
//   dotnet run -c Release --project tests/Balance battle seen [picture]             the same with a window
Dictionary<string, Func<IBuyer>> buyers = new() { ["plain"] = static () => new PlainBuyer(), ["good"] = static () => new GoodBuyer() };
switch (args)
{
    case ["battle", ..]:
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
            return VirtualScreen.RunAgain(540, 960, args);
        foreach (var enemies in (int[])[FullBattle.MostEnemies, 2 * FullBattle.MostEnemies])
            Measure(enemies, args is [_, "seen", ..], args.ElementAtOrDefault(2));
        break;
    case ["one", var name, ..]:
        using (var campaign = new Campaign(buyers[name](), Number(3, 0)))
        {
            foreach (var attempt in campaign.Play(Number(2, 10)))
                Console.WriteLine(attempt);
        }
        break;
    default:
        foreach (var (name, makeBuyer) in buyers)
            Compare(name, makeBuyer);
        break;
}
return 0;

void Measure(int enemies, bool isSeen, string? picture)
{
    const int rounds = 5;
    const int frames = 300;
    using var battle = new FullBattle(enemies, isSeen);
    Console.WriteLine($"{enemies} enemies, a frame{(isSeen ? " with its picture" : "")}:");
    for (var round = 0; round < rounds; round++)
        Console.WriteLine($"  {battle.Measure(frames)}");
    if (picture != null)
        battle.Window!.SavePicture($"{picture}-{enemies}.png");
}

void Compare(string name, Func<IBuyer> makeBuyer)
{
    var watch = Stopwatch.StartNew();
    var runs = Campaign.PlayMany(makeBuyer, Number(0, 20), Number(1, 10), Number(2, 4));
    var pace = runs.Sum(static run => run.Sum(static attempt => attempt.Seconds)) / watch.Elapsed.TotalSeconds;
    Console.WriteLine($"{name} buyer: {Report.Total(runs):F1} attempts, played {pace:F0} times faster than life");
    Console.WriteLine(Report.Table(runs));
}

int Number(int index, int fallback) => args.Length > index ? int.Parse(args[index]) : fallback;
