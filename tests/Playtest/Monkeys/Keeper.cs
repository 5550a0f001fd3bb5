/*
 * Listens to the log and the events of a sitting and turns what looks wrong into a Fault with the
 * script up to that point. Log lines arrive by themselves, while CountMoney and Complain are
 * called by the monkey after its deeds. Count keeps Screens, from which the monkey tells whether a
 * deed has led anywhere, and Seen, which goes into its outcome.
 */
using System.Text.RegularExpressions;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Playtest.Monkeys;

/// <summary>Watches the game while the monkey plays it, and writes each fault down once.</summary>
internal sealed partial class Keeper
{
    private static readonly CurrencyType[] Currencies =
    [
        CurrencyType.Coins, CurrencyType.HardCurrency, CurrencyType.BossKey, CurrencyType.Evolution, CurrencyType.Dust, CurrencyType.Gears,
        CurrencyType.Fuel, CurrencyType.AdsTickets,
    ];

    private readonly Sitting _sitting;
    private readonly string _heading;
    private readonly HashSet<string> _known = [];

    /// <param name="heading">The first line of each script.</param>
    public Keeper(Sitting sitting, string heading)
    {
        (_sitting, _heading) = (sitting, heading);
        sitting.Logged += Read;
        sitting.Happened += Count;
    }

    public List<Fault> Faults { get; } = [];

    public Dictionary<string, int> Seen { get; } = [];

    /// <summary>How often something was shown or a state entered.</summary>
    public int Screens { get; private set; }

    /// <summary>
    /// Put together anew at each reading, so a fault holds only the lines done before it was
    /// noticed.
    /// </summary>
    public string Script => string.Join('\n', [_heading, .. _sitting.Script, ""]);

    public void Complain(string text)
    {
        // Two texts are the same fault if their first two lines differ only in digits: "Enemy 12
        // is lost" and "Enemy 7 is lost" are written down once. Later lines, such as the rest of a
        // stack trace, do not count.
        if (_known.Add(Digits().Replace(string.Concat(text.Split('\n').Take(2)), "")))
            Faults.Add(new(text, string.Join('\n', _sitting.LastLines), Script));
    }

    public void CountMoney()
    {
        // As long as the game has entered no state, its services are not asked for.
        if (_sitting.State == null)
            return;
        var (wallet, weapons) = (_sitting.Get<ICurrencyProgress>(), _sitting.Get<IWeaponProgress>());
        foreach (var currency in Currencies.Where(currency => wallet.GetAmount(currency, GameMode.Classic) < 0 || wallet.GetAmount(currency, GameMode.Boss) < 0))
            Complain($"{currency} is below 0.");
        foreach (var weapon in Enum.GetValues<WeaponType>().Where(weapon => weapons.GetDetailsCount(weapon) < 0))
            Complain($"The details of {weapon} are below 0.");
    }

    private void Read(LogLine line)
    {
        // Warnings count as faults just like errors, unless the pattern below lets them pass.
        if (line.Channel != LogChannel.Info && !ByDesign().IsMatch(line.Text))
            Complain(line.Text);
    }

    private void Count(EventLine line)
    {
        // Every "shown" and "enters" raises Screens, but Seen takes only states and things whose
        // name ends in Panel.
        Screens += line.Happened is "shown" or "enters" ? 1 : 0;
        if ((line.Happened switch { "shown" when line.Thing.EndsWith("Panel") => line.Thing, "enters" => line.Value, _ => null }) is { } seen)
            Seen[seen] = Seen.GetValueOrDefault(seen) + 1;
    }

    /// <summary>A purchase that does not come about, and a request that the clock or the network has spoilt on its way.</summary>
    [GeneratedRegex(@"^\[Error\] \[Shop\] (NoConnection|Failed|Cancelled): |^\[Warn\] \[(Server|CloudSave)\] |(: |=> )(Auth token expired|There is no network connection\.)$")]
    private static partial Regex ByDesign();

    [GeneratedRegex(@"\d")]
    private static partial Regex Digits();
}
