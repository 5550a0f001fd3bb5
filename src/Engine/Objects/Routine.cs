namespace Engine;

/// <summary>A method of a component that runs in parts, with pauses between them.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Pause> _steps;

    internal Routine(Component owner, IEnumerator<Pause> steps)
    {
        Owner = owner;
        _steps = steps;
    }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }
    internal double ResumeTime { get; private set; }
    internal Pause Pause { get; private set; }

    public void Stop() => IsRunning = false;

    /// <summary>Goes on, unless the condition it waits for does not hold yet.</summary>
    internal void Resume(Clock clock, EngineLog log)
    {
        try
        {
            if (Pause.Condition?.Invoke() == false)
                return;
            if (!_steps.MoveNext())
                IsRunning = false;
        }
        catch (Exception error)
        {
            IsRunning = false;
            log.Error($"A routine of {Owner} failed", error);
        }
        Pause = IsRunning ? _steps.Current : default;
        ResumeTime = clock.ExactTime + Pause.Length;
    }
}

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
