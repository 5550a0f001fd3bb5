namespace Zorvel.Gameplay.Stats;

/// <summary>One change of a stat. Whoever makes it keeps it, to take it away again.</summary>
public interface IModifier<T>
{
    ModifierType ModifierType { get; }

    /// <summary>Whether the next modifier of the same class takes this one's place.</summary>
    bool NeedReplace { get; }

    void Modify(ref T stat);
}
