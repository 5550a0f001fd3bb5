namespace Engine;

/// <summary>The last values of a figure, one a frame.</summary>
public sealed class Recorder : IDisposable
{
    private readonly Func<long>? _read;
    private readonly List<Recorder> _running;
    private readonly Queue<long> _samples;

    internal Recorder(Func<long>? read, int capacity, List<Recorder> running)
    {
        _read = read;
        _running = running;
        _samples = new Queue<long>(capacity);
        Capacity = capacity;
    }

    public bool IsValid => _read != null;

    public int Capacity { get; }

    public long LastValue { get; private set; }

    /// <summary>The oldest first.</summary>
    public IReadOnlyCollection<long> Samples => _samples;

    public void Dispose() => _running.Remove(this);

    internal void Sample()
    {
        if (_read == null || Capacity == 0)
            return;
        LastValue = _read();
        if (_samples.Count == Capacity)
            _samples.Dequeue();
        _samples.Enqueue(LastValue);
    }
}
