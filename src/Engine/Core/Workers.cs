namespace Engine;

/// <summary>Work beside the game's thread. Its result arrives in a frame; a scripted game always gets it in the same one.</summary>
public sealed class Workers(WorldOptions options, Clock clock)
{
    private readonly List<Job> _jobs = [];

    public Task Run(Action work, int? frames = null) => Run(() => { work(); return true; }, frames);

    public Task<T> Run<T>(Func<T> work, int? frames = null) => Deliver(Task.Run(work), frames);

    public Task<T> Run<T>(Func<Task<T>> work, int? frames = null) => Deliver(Task.Run(work), frames);

    internal void Deliver()
    {
        for (var i = 0; i < _jobs.Count; i++)
        {
            var job = _jobs[i];
            if (!IsDue(job))
                continue;
            _jobs.RemoveAt(i--);
            job.Finish();
        }
    }

    private Task<T> Deliver<T>(Task<T> work, int? frames)
    {
        var job = new Job<T>(work, clock.FrameCount + (frames ?? options.LoadFrames));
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

    private abstract class Job(Task work, long dueFrame)
    {
        public Task Work { get; } = work;
        public long DueFrame { get; } = dueFrame;
        public abstract void Finish();
    }

    private sealed class Job<T>(Task<T> work, long dueFrame) : Job(work, dueFrame)
    {
        private readonly TaskCompletionSource<T> _result = new();

        public Task<T> Result => _result.Task;

        public override void Finish() => _result.SetFromTask(work);
    }
}
