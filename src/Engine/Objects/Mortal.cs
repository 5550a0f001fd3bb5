using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A thing that can be destroyed. It stays whole until the end of the frame and counts as gone from then on.</summary>
public abstract class Mortal
{
    /// <summary>True from the end of the frame in which it was destroyed.</summary>
    public bool IsGone { get; private protected set; }

    /// <summary>Destroys it at the end of this frame, or of the frame in which so many seconds of game time have passed. Twice is harmless.</summary>
    public abstract void Destroy(float after = 0);

    internal abstract void Bury();
}

/// <summary>Imported with <c>using static</c>, so that a test for life reads <c>Exists(target)</c>.</summary>
public static class Existence
{
    /// <summary>False for null and for destroyed things, through whatever reference they are reached.</summary>
    public static bool Exists([NotNullWhen(true)] object? thing) =>
        thing is not null && thing is not Mortal { IsGone: true };
}
