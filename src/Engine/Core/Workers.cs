namespace Engine;

/// <summary>Work beside the game's thread. Its result arrives in a frame; a scripted game always gets it in the same one.</summary>
public sealed class Workers(WorldOptions options, Clock clock)
{
    /// <summary>Less is not worth the moment that giving it back takes.</summary>
    private const long MuchMemory = 16 << 20;

    private readonly List<Job> _jobs = [];
    private readonly CancellationTokenSource _end = new();
    private long _allocatedBefore;
    private long _allocatedByWork;

    public bool IsBusy => _jobs.Count > 0;

    public Task Run(Action work, int? frames = null) => Run(() => { work(); return true; }, frames);

    public Task<T> Run<T>(Func<T> work, int? frames = null) => Deliver(Task.Run(work, _end.Token), frames, waits: false);

    /// <summary>For work that itself waits for something, such as the network.</summary>
    public Task<T> Run<T>(Func<Task<T>> work, int? frames = null) => Deliver(Task.Run(work, _end.Token), frames, waits: true);

    /// <summary>Returns to the system what finished work no longer needs. It stops the game for a moment: call it while nothing moves.</summary>
    public void GiveMemoryBack()
    {
        if (options.Scripted)
            return;
        if (_allocatedByWork >= MuchMemory)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            _allocatedByWork = 0;
        }
        NativeHeap.Trim();
    }

    /// <summary>Begins nothing more and lets those who paint or compute finish, so that nobody takes their things from under them.</summary>
    internal void Stop()
    {
        _end.Cancel();
        foreach (var job in _jobs.Where(static job => !job.Waits))
            ((IAsyncResult)job.Work).AsyncWaitHandle.WaitOne();
        _jobs.Clear();
    }

    internal void Deliver()
    {
        if (_jobs.Count == 0)
            return;
        for (var i = 0; i < _jobs.Count; i++)
        {
            var job = _jobs[i];
            if (!IsDue(job))
                continue;
            _jobs.RemoveAt(i--);
            job.Finish();
        }
        if (!_jobs.Exists(static job => !job.Waits))
            ClearAway();
    }

    /// <summary>Painting and rendering take several times the memory of what comes out. It is cleared away beside the game.</summary>
    private void ClearAway()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (!options.Scripted && allocated - _allocatedBefore > MuchMemory)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        _allocatedByWork += allocated - _allocatedBefore;
        _allocatedBefore = allocated;
    }

    private Task<T> Deliver<T>(Task<T> work, int? frames, bool waits)
    {
        if (_jobs.Count == 0)
            _allocatedBefore = GC.GetTotalAllocatedBytes();
        var job = new Job<T>(work, clock.FrameCount + (frames ?? options.LoadFrames), waits);
        _jobs.Add(job);
        return job.Result;
    }

    private bool IsDue(Job job)
    {
        if (!options.Scripted)
            return job.Work.IsCompleted;
        if (clock.FrameCount < job.DueFrame)
            return false;
        ((IAsyncResult)job.Work).AsyncWaitHandle.WaitOne();
        return true;
    }

    private abstract class Job(Task work, long dueFrame, bool waits)
    {
        public Task Work { get; } = work;
        public long DueFrame { get; } = dueFrame;
        public bool Waits { get; } = waits;
        public abstract void Finish();
    }

    private sealed class Job<T>(Task<T> work, long dueFrame, bool waits) : Job(work, dueFrame, waits)
    {
        private readonly TaskCompletionSource<T> _result = new();

        public Task<T> Result => _result.Task;

        public override void Finish() => _result.SetFromTask(work);
    }
}
