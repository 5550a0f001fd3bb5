namespace Engine;

/// <summary>
/// A sound as the game holds it: a name, a length and one or more takes, of which each play picks one.
/// It is silent until its takes are loaded.
/// </summary>
public sealed class SoundClip(string name, params IReadOnlyList<Samples> versions)
{
    private int _last;

    public string Name => name;

    public IReadOnlyList<Samples> Versions { get; internal set; } = versions;

    public bool IsLoaded => Versions.Count > 0;

    /// <summary>Seconds of the longest take.</summary>
    public float Length
    {
        get
        {
            var longest = 0f;
            for (var i = 0; i < Versions.Count; i++)
                longest = Math.Max(longest, Versions[i].Seconds);
            return longest;
        }
    }

    /// <summary>A take at random, but never the same twice in a row.</summary>
    internal Samples Pick(Randomness random)
    {
        if (Versions.Count > 1)
            _last = (_last + 1 + random.Range(0, Versions.Count - 1)) % Versions.Count;
        return Versions.Count == 0 ? Samples.Silence : Versions[_last % Versions.Count];
    }

    /// <summary>The takes in their order; the last two in turns for all that come after them.</summary>
    internal Samples Take(int number)
    {
        var count = Versions.Count;
        if (count == 0)
            return Samples.Silence;
        return Versions[number < count ? number : Math.Max(count - 1 - (number - count + 1) % 2, 0)];
    }

    public override string ToString() => name;
}
