using Zorvel.Framework.Logging;
using Zorvel.Framework.States;

namespace Zorvel.Services;

/// <summary>Lets services and other plain objects act at every frame or physics step.</summary>
public interface IUpdateRunnerService
{
    /// <summary>Must run before anybody subscribes.</summary>
    void Initialize();

    /// <param name="subscriber">Acts at physics steps if it can, else at frames.</param>
    void Subscribe(object subscriber);

    void UnSubscribe(object subscriber);
}

/// <inheritdoc/>
public sealed class UpdateRunnerService(World world) : IUpdateRunnerService
{
    private readonly UpdateRunnerComponent _runner = new();

    public void Initialize() => world.Scenes.Put(new Node("[UpdateRunner]") { _runner }).KeepForever();

    public void Subscribe(object subscriber) => _runner.Subscribe(subscriber);

    public void UnSubscribe(object subscriber) => _runner.UnSubscribe(subscriber);
}

/// <summary>Calls its subscribers in the order in which they came.</summary>
public sealed class UpdateRunnerComponent : Component, IUpdate, IFixedUpdate
{
    private readonly Subscribers<IUpdatableState> _frame = new(static subscriber => subscriber.Update());
    private readonly Subscribers<IFixedUpdatableState> _step = new(static subscriber => subscriber.FixedUpdate());

    public void Subscribe(object subscriber)
    {
        if (subscriber is IFixedUpdatableState stepped)
            _step.Add(stepped);
        else if (subscriber is IUpdatableState framed)
            _frame.Add(framed);
        else
            Log.Engine.Error("Cant add {0}", subscriber);
    }

    public void UnSubscribe(object subscriber)
    {
        if (subscriber is IFixedUpdatableState stepped)
            _step.Remove(stepped);
        else if (subscriber is IUpdatableState framed)
            _frame.Remove(framed);
        else
            Log.Engine.Error("Cant remove {0}", subscriber);
    }

    public void Update() => _frame.Call();

    public void FixedUpdate() => _step.Call();
}

/// <summary>A list that may change while it is called: whoever comes is called too, and nobody is passed over.</summary>
internal sealed class Subscribers<T>(Action<T> call) where T : class
{
    private readonly List<T> _items = [];
    private int _next;

    public void Add(T item) => _items.Add(item);

    public void Remove(T item)
    {
        var index = _items.IndexOf(item);
        if (index < 0)
            return;
        _items.RemoveAt(index);
        if (index < _next)
            _next--;
    }

    public void Call()
    {
        for (_next = 0; _next < _items.Count;)
            call(_items[_next++]);
        _next = 0;
    }
}
