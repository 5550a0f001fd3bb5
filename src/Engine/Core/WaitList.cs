/*
 * Turns conditions into tasks: Add queues one, and Check tests those queued once, drops those that
 * end by success, cancellation or error, and keeps the rest.
 */
namespace Engine;

/// <summary>Waits that are checked together, in the order in which they began.</summary>
internal sealed class WaitList(EngineLog log)
{
    private readonly List<Wait> _waits = [];
    private readonly List<Wait> _checked = [];

    public int Count => _waits.Count;

    public Task Add(Func<bool> isOver, CancellationToken token)
    {
        var wait = new Wait(isOver, token);
        _waits.Add(wait);
        return wait.Done.Task;
    }

    /// <summary>A continuation may begin new waits; these are checked next time.</summary>
    public void Check()
    {
        if (_waits.Count == 0)
            return;
        // Moved out first, since ending a wait may run its continuation at once, and an Add from
        // there would break a loop over the same list.
        _checked.AddRange(_waits);
        _waits.Clear();
        var kept = 0;
        foreach (var wait in _checked)
        {
            // Survivors go ahead of newcomers: if B of A, B, C ends and its continuation adds D,
            // the list becomes A, C, D.
            if (!Ends(wait))
                _waits.Insert(kept++, wait);
        }
        _checked.Clear();
    }

    private bool Ends(Wait wait)
    {
        // Comes before the condition, which a cancelled wait no longer runs.
        if (wait.Token.IsCancellationRequested)
        {
            wait.Done.TrySetCanceled(wait.Token);
            return true;
        }
        try
        {
            if (!wait.IsOver())
                return false;
            wait.Done.TrySetResult();
        }
        catch (Exception error)
        {
            log.Error("A wait failed", error);
            wait.Done.TrySetException(error);
        }
        return true;
    }

    private readonly struct Wait(Func<bool> isOver, CancellationToken token)
    {
        public readonly Func<bool> IsOver = isOver;
        public readonly CancellationToken Token = token;
        public readonly TaskCompletionSource Done = new();
    }
}
