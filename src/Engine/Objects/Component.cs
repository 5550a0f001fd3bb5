namespace Engine;

/// <summary>
/// A piece of behaviour of a <see cref="Node"/>. Repeated hooks are interfaces: <see cref="IUpdate"/>,
/// <see cref="IFixedUpdate"/>, <see cref="ILateUpdate"/>.
/// </summary>
public abstract class Component : Mortal
{
    private Node? _node;
    private bool _enabled = true;
    private bool _created;
    private bool _started;
    private bool _running;
    private bool _hasRoutines;
    private CancellationTokenSource? _life;

    public Node Node => _node ?? throw new InvalidOperationException($"{GetType().Name} belongs to no node yet.");

    public World World => Node.World;

    /// <summary>The component's own switch; hooks run while it is on and the node is active in the hierarchy.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (_node is { IsActive: true, IsLive: true })
                UpdateRunning();
        }
    }

    public bool IsActiveAndEnabled => _enabled && _node is { IsActive: true };

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken DestroyToken
    {
        get
        {
            _life ??= new CancellationTokenSource();
            if (IsGone)
                _life.Cancel();
            return _life.Token;
        }
    }

    internal bool HasNode => _node != null;

    /// <summary>Runs a routine that ends with the component, when its node is deactivated, or when it is stopped. Its first part runs now.</summary>
    public Routine StartRoutine(IEnumerator<Pause> steps)
    {
        _hasRoutines = true;
        return World.Routines.Start(this, steps);
    }

    public void StopRoutines()
    {
        if (!_hasRoutines)
            return;
        _hasRoutines = false;
        World.Routines.StopAll(this);
    }

    public override void Destroy(float after = 0)
    {
        if (!IsGone && _node is { IsLive: true })
            World.Graveyard.Add(this, after);
    }

    public T? Get<T>() where T : class => Node.Get<T>();

    public override string ToString() => _node == null ? GetType().Name : $"{_node.Name}.{GetType().Name}";

    /// <summary>Once, when the node is active for the first time; injected things are there.</summary>
    protected virtual void OnCreate()
    {
    }

    protected virtual void OnEnable()
    {
    }

    protected virtual void OnDisable()
    {
    }

    /// <summary>Once, at the next stage of the frame after activation, before any repeated hook.</summary>
    protected virtual void OnStart()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    /// <summary>When the player ends the game.</summary>
    protected virtual void OnQuit()
    {
    }

    /// <summary>Called when the component is put on its node, also on a template that never wakes.</summary>
    private protected virtual void OnAttached()
    {
    }

    internal void Attach(Node node)
    {
        if (_node != null)
            throw new InvalidOperationException($"{this} already belongs to a node.");
        _node = node;
        OnAttached();
    }

    internal void Create()
    {
        if (_created || IsGone)
            return;
        _created = true;
        World.Log.Guard(this, static c => c.OnCreate());
    }

    /// <summary>Brings the enabled hooks in line with what the node and the switch say.</summary>
    internal void UpdateRunning()
    {
        var shouldRun = _created && IsActiveAndEnabled && !IsGone;
        if (shouldRun == _running)
            return;
        _running = shouldRun;
        if (shouldRun)
            Run();
        else
            Rest();
    }

    internal void Start()
    {
        if (_started || !_running)
            return;
        _started = true;
        World.Log.Guard(this, static c => c.OnStart());
        if (_running)
            World.Hooks.Add(this);
    }

    internal void Quit()
    {
        if (_created)
            OnQuit();
    }

    internal override void Bury()
    {
        if (IsGone)
            return;
        BuryWithNode();
        _node!.Remove(this);
    }

    internal void BuryWithNode()
    {
        if (IsGone)
            return;
        StopRoutines();
        if (_running)
        {
            _running = false;
            Rest();
        }
        if (_created)
            World.Log.Guard(this, static c => c.OnDestroy());
        IsGone = true;
        World.Log.Guard(this, static c => c._life?.Cancel());
    }

    private void Run()
    {
        World.Log.Guard(this, static c => c.OnEnable());
        if (!_running)
            return;
        if (_started)
            World.Hooks.Add(this);
        else
            World.Hooks.AddStart(this);
    }

    private void Rest()
    {
        World.Hooks.Remove(this);
        World.Log.Guard(this, static c => c.OnDisable());
    }
}
