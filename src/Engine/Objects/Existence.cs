using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Imported with <c>using static</c>, so that a test for life reads <c>Exists(target)</c>.</summary>
public static class Existence
{
    /// <summary>False for null and for destroyed things, through whatever reference they are reached.</summary>
    public static bool Exists([NotNullWhen(true)] object? thing) =>
        thing is not null && thing is not Mortal { IsGone: true };
}
