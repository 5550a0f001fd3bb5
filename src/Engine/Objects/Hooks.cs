/*
 * Holds the running components by stage and starts new ones first. A component enters through
 * AddStart; the next stage calls its Start, which runs OnStart and then comes back through Add.
 * Its repeated hook can therefore run in that same stage.
 */
namespace Engine;

/// <summary>The running components by the hooks they have.</summary>
internal sealed class Hooks(EngineLog log)
{
    private readonly HookList<IUpdate> _updates = new(log, static c => c.Update());
    private readonly HookList<IFixedUpdate> _fixedUpdates = new(log, static c => c.FixedUpdate());
    private readonly HookList<ILateUpdate> _lateUpdates = new(log, static c => c.LateUpdate());
    private readonly List<Component> _starts = [];
    private readonly List<Component> _starting = [];

    public List<IContactListener> ContactListeners { get; } = [];

    public void AddStart(Component component) => _starts.Add(component);

    public void Add(Component component)
    {
        if (component is IUpdate update)
            _updates.Add(update);
        if (component is IFixedUpdate fixedUpdate)
            _fixedUpdates.Add(fixedUpdate);
        if (component is ILateUpdate lateUpdate)
            _lateUpdates.Add(lateUpdate);
        if (component is IContactListener listener)
            ContactListeners.Add(listener);
    }

    /// <summary>
    /// Also called for a component that has not started yet; it is in none of these lists then, and
    /// removing it does nothing. Its entry in _starts stays, because Component.Start ignores one
    /// that is not running.
    /// </summary>
    public void Remove(Component component)
    {
        if (component is IUpdate update)
            _updates.Remove(update);
        if (component is IFixedUpdate fixedUpdate)
            _fixedUpdates.Remove(fixedUpdate);
        if (component is ILateUpdate lateUpdate)
            _lateUpdates.Remove(lateUpdate);
        if (component is IContactListener listener)
            ContactListeners.Remove(listener);
    }

    public void Update()
    {
        Start();
        _updates.Run();
    }

    public void FixedUpdate()
    {
        Start();
        _fixedUpdates.Run();
    }

    public void LateUpdate()
    {
        Start();
        _lateUpdates.Run();
    }

    /// <summary>Starts everything, also what is activated meanwhile: nothing may be drawn before it started.</summary>
    public void StartAll()
    {
        // Each round may activate further components; the limit ends a chain that would never run
        // dry.
        const int tooMany = 100;
        for (var round = 0; _starts.Count > 0 && round < tooMany; round++)
            Start();
    }

    /// <summary>Starts what was activated since the last stage.</summary>
    private void Start()
    {
        if (_starts.Count == 0)
            return;
        // OnStart may activate components and so call AddStart, which must not change the list
        // being walked; they wait for the next stage or round. A component switched off and on
        // before its start is listed twice, but its second Start does nothing.
        _starting.AddRange(_starts);
        _starts.Clear();
        foreach (var component in _starting)
            component.Start();
        _starting.Clear();
    }
}
