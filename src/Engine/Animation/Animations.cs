/*
 * Advances the registered animators and then calls the operations that their clips have posted.
 * Post only queues, so an operation runs after the poses of the whole round are done and not in
 * the middle of them.
 */
namespace Engine;

/// <summary>All running animators; their clip events come after all poses.</summary>
public sealed class Animations
{
    private readonly World _world;
    private readonly HookList<IAnimated> _running;
    private readonly Queue<(Component Caller, ClipEvent Event)> _events = [];
    private readonly Operations _operations = new();

    internal Animations(World world)
    {
        _world = world;
        _running = new HookList<IAnimated>(world.Log, Advance);
    }

    internal void Add(IAnimated animated) => _running.Add(animated);

    internal void Remove(IAnimated animated) => _running.Remove(animated);

    internal void Post(Component caller, ClipEvent happened) => _events.Enqueue((caller, happened));

    internal void Advance()
    {
        _running.Run();
        // An event posted by an operation during this loop is still called in the same round.
        while (_events.TryDequeue(out var posted))
            Call(posted.Caller, posted.Event);
    }

    private void Advance(IAnimated animated)
    {
        var seconds = animated.IsRealTime ? _world.Clock.RealDelta : _world.Clock.Delta;
        // At zero seconds an animator is not advanced at all.
        if (seconds > 0)
            animated.Advance(seconds);
    }

    private void Call(Component caller, ClipEvent happened)
    {
        // An earlier event of the queue may have switched off or removed the caller.
        if (!caller.IsActiveAndEnabled || caller.IsGone)
            return;
        // An operation that throws is logged, and the rest of the queue still runs.
        try
        {
            if (!_operations.Call(caller.Node, happened))
                _world.Log.Warning($"Nothing on or above {caller.Node} has the operation {happened.Operation} that a clip calls.");
        }
        catch (Exception error)
        {
            _world.Log.Error($"{happened.Operation}, called by a clip of {caller.Node}, failed", error);
        }
    }
}
