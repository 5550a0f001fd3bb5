/*
 * Start runs a routine's first part within the call; later parts come from Advance or AdvanceStep,
 * depending on whether its pause waits for a step.
 */
namespace Engine;

/// <summary>All running routines, resumed once a frame. A stopped game resumes none.</summary>
internal sealed class Routines(Clock clock, EngineLog log)
{
    private readonly List<Routine> _routines = [];

    public Routine Start(Component owner, IEnumerator<Pause> steps)
    {
        var routine = new Routine(owner, steps);
        _routines.Add(routine);
        routine.Resume(clock, log);
        return routine;
    }

    public void StopAll(Component owner)
    {
        // Only marks them; the list keeps its length, and the next pass drops them.
        foreach (var routine in _routines)
        {
            if (routine.Owner == owner)
                routine.Stop();
        }
    }

    public void Advance()
    {
        if (clock.Scale > 0)
            Resume(isStep: false);
    }

    public void AdvanceStep() => Resume(isStep: true);

    private void Resume(bool isStep)
    {
        // A resumed routine may start others, which are appended and have already run their first
        // part, so the count taken beforehand leaves them for the next pass.
        var count = _routines.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = _routines[i];
            if (routine.IsRunning && routine.Pause.IsStep == isStep && clock.ExactTime >= routine.ResumeTime - Clock.Rounding)
                routine.Resume(clock, log);
        }
        _routines.RemoveAll(static routine => !routine.IsRunning);
    }
}
