using System.Collections.Concurrent;

namespace Engine;

/// <summary>Brings continuations of background work back into the game's frame.</summary>
internal sealed class MainThread(World world) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _posted = new();

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) => d(state);

    public override SynchronizationContext CreateCopy() => this;

    public void RunPosted()
    {
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var posted); count--)
        {
            try
            {
                posted.Call(posted.State);
            }
            catch (Exception error)
            {
                world.Log.Error("A continuation failed", error);
            }
        }
    }
}
