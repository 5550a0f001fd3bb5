using System.Globalization;

namespace Zorvel.Playtest;

/// <summary>Where the next start of the program goes on: the line of the script and the game's own time.</summary>
internal sealed record Handover(int Line, double Elapsed)
{
    public void Leave(string file) =>
        File.WriteAllText(file, string.Create(CultureInfo.InvariantCulture, $"{Line} {Elapsed}"));

    public static Handover? Take(string file)
    {
        var text = File.ReadAllText(file);
        File.WriteAllText(file, "");
        return text.Split(' ') is [var line, var elapsed]
            ? new Handover(int.Parse(line, CultureInfo.InvariantCulture), double.Parse(elapsed, CultureInfo.InvariantCulture))
            : null;
    }
}
