using System.Diagnostics;
using Zorvel.Balance;
using Zorvel.Data;

// Plays the first levels again and again, and prints how it went:
//   dotnet run -c Release --project tests/Balance [runs] [levels] [cores] [kinds]    levels: 10 or 31-33; kinds: see PlayerKind
//   dotnet run -c Release --project tests/Balance one KIND [levels] [player]         every attempt of one player
//   dotnet run -c Release --project tests/Balance weapons [players] [cores] [kinds]  what each kind of weapon is worth
//   dotnet run -c Release --project tests/Balance orders [players] [cores]           the same of the order of the blocks
//   dotnet run -c Release --project tests/Balance boosters [players] [cores] [kinds] the same of the weapons' boosters
//   dotnet run -c Release --project tests/Balance buffs [players] [cores] [kinds]    the same of all buffs
//   dotnet run -c Release --project tests/Balance sieges [players] [cores]           how long a nest stands against each kind alone
//   dotnet run -c Release --project tests/Balance ideas [players] [cores] [levels]   attempts with the tower that a level asks for, and with another
//   dotnet run -c Release --project tests/Balance waves [levels]                     who comes when, a column for each second
//   dotnet run -c Release --project tests/Balance garbage bullets|arsenal NUMBER     bytes a frame in the fullest battle
switch (args)
{
    case ["one", var name, ..]:
        using (var campaign = new Campaign(Kind(name), Number(3, 0)))
        {
            foreach (var attempt in campaign.Play(Levels(2).First, Levels(2).Last))
                Console.WriteLine(attempt);
        }
        break;
    case ["weapons" or "orders" or "boosters" or "buffs", ..]:
        var (players, cores, kinds) = (Number(1, 4), Number(2, 4), args.Skip(3).Select(Enum.Parse<WeaponType>).ToList());
        Console.WriteLine(args[0] switch
        {
            "weapons" => WeaponTrial.Kinds(players, cores, kinds),
            "orders" => WeaponTrial.Orders(players, cores),
            "boosters" => WeaponTrial.Boosters(players, cores, kinds),
            _ => WeaponTrial.Buffs(players, cores, kinds),
        });
        break;
    case ["sieges", ..]:
        Console.WriteLine(SiegeTrial.Kinds(Number(1, 4), Number(2, 4)));
        break;
    case ["ideas", ..]:
        Console.WriteLine(IdeaTrial.Attempts(Number(1, 4), Number(2, 4), [.. args.Skip(3).Select(int.Parse)]));
        break;
    case ["waves", ..]:
        for (var level = Levels(1).First; level <= Levels(1).Last; level++)
            Console.WriteLine(WaveChart.Of(level));
        break;
    case ["garbage", "bullets", var more]:
        Console.WriteLine(FullBattle.Garbage(FullBattle.Measure(FullBattle.WarmRounds + 3, int.Parse(more))));
        break;
    case ["garbage", "arsenal", var arsenal]:
        Console.WriteLine(FullBattle.Garbage(FullBattle.Measure(FullBattle.WarmRounds + FullBattle.ArsenalRounds, FullBattle.Arsenals[int.Parse(arsenal)])));
        break;
    default:
        foreach (var name in args.Length > 3 ? args[3..] : [PlayerKind.Plain.Name, PlayerKind.Good.Name])
            Compare(Kind(name));
        break;
}

void Compare(PlayerKind kind)
{
    var watch = Stopwatch.StartNew();
    var runs = Campaign.PlayMany(kind, Number(0, 5), Levels(1).First, Levels(1).Last, Number(2, 4));
    var pace = runs.Sum(static run => run.Sum(static attempt => attempt.Seconds)) / watch.Elapsed.TotalSeconds;
    Console.WriteLine($"{kind.Name}: {Report.Total(runs)}, played {pace:F0} times faster than life");
    Console.WriteLine(Report.Table(runs));
}

PlayerKind Kind(string name) => PlayerKind.All.Single(kind => kind.Name == name);

int Number(int index, int fallback) => args.Length > index ? int.Parse(args[index]) : fallback;

(int First, int Last) Levels(int index) =>
    args.ElementAtOrDefault(index)?.Split('-') is [var first, var last] ? (int.Parse(first), int.Parse(last)) : (1, Number(index, 10));
