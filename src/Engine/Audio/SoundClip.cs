namespace Engine;

/// <summary>A sound as the game holds it: a name, a length and one or more takes, of which each play picks one.</summary>
public sealed class SoundClip(string name, params IReadOnlyList<Samples> versions)
{
    private int _last;

    public string Name => name;

    public IReadOnlyList<Samples> Versions => versions;

    /// <summary>Seconds of the longest take.</summary>
    public float Length { get; } = versions.Max(v => v.Seconds);

    /// <summary>A take at random, but never the same twice in a row.</summary>
    internal Samples Pick(Randomness random)
    {
        _last = versions.Count == 1 ? 0 : (_last + 1 + random.Range(0, versions.Count - 1)) % versions.Count;
        return versions[_last];
    }

    public override string ToString() => name;
}
