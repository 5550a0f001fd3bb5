namespace Engine;

/// <summary>What a routine waits for before it goes on; the default is the next time that routines run.</summary>
public readonly struct Pause
{
    private Pause(float seconds, Func<bool>? condition, bool isStep) =>
        (Length, Condition, IsStep) = (seconds, condition, isStep);

    public static Pause NextFrame => default;

    public static Pause NextStep => new(0, null, true);

    internal float Length { get; }
    internal Func<bool>? Condition { get; }
    internal bool IsStep { get; }

    /// <summary>In game time.</summary>
    public static Pause Seconds(float seconds) => new(seconds, null, false);

    public static Pause Until(Func<bool> condition) => new(0, condition, false);
}
