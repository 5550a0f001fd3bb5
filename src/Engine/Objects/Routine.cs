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
