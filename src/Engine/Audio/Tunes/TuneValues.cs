using System.Globalization;

namespace Engine;

/// <summary>The named values of a line in a tune, such as "hz=2200 q=.8".</summary>
internal sealed class TuneValues
{
    private readonly Dictionary<string, string> _texts;

    private TuneValues(Dictionary<string, string> texts) => _texts = texts;

    public double this[string name] => Numbers(name)[0];
    public bool Has(string name) => _texts.ContainsKey(name);
    public string Text(string name) => _texts[name];
    public double[] Numbers(string name) => Array.ConvertAll(_texts[name].Split(','), Number);

    /// <summary>These values with others laid over them; a name that is not among these is an error.</summary>
    public TuneValues With(TuneValues over)
    {
        var all = new Dictionary<string, string>(_texts);
        foreach (var (name, text) in over._texts)
            all[name] = _texts.ContainsKey(name) ? text : throw new FormatException($"unknown value \"{name}\"");
        return new(all);
    }

    public static TuneValues Read(string line)
    {
        var texts = new Dictionary<string, string>();
        foreach (var word in line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (word.IndexOf('=') is > 0 and var place)
                texts[word[..place]] = word[(place + 1)..];
        }
        return new(texts);
    }

    public static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
