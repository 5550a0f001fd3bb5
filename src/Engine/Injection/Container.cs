namespace Engine;

/// <summary>
/// One scope of services. A lookup asks the scope itself, then its ancestors. Every service exists once in the
/// scope that binds it, and may be resolved while the scope is still being installed.
/// </summary>
public sealed partial class Container : IDisposable
{
    private readonly Container? _parent;
    private readonly List<Container> _children = [];
    private readonly List<Binding> _bindings = [];
    private readonly Dictionary<Type, List<Binding>> _contracts = [];
    private readonly List<IDisposable> _disposables = [];

    /// <summary>A scope below another one, for the objects and services of a scene.</summary>
    public Container(Container parent, Scene scene) : this(parent.World, scene, parent)
    {
    }

    internal Container(World world) : this(world, world.Scenes.Forever, null) => BindKnown(world);

    private Container(World world, Scene scene, Container? parent)
    {
        World = world;
        _scene = scene;
        _parent = parent;
        _parent?._children.Add(this);
        Trace = parent?.Trace;
        BindKnown(this);
    }

    public World World { get; }

    /// <summary>Hears of every creation, injection, initialisation and disposal; child scopes take it over.</summary>
    public Action<string>? Trace { get; set; }

    /// <summary>Binds a class to itself and to every interface it implements.</summary>
    public Binding Bind<T>() where T : class =>
        Register(new(this, typeof(T)), [typeof(T), .. typeof(T).GetInterfaces()]);

    /// <summary>Binds a class to one contract only.</summary>
    public Binding Bind<TContract, T>() where T : class, TContract =>
        Register(new(this, typeof(T)), [typeof(TContract)]);

    public Binding BindInterfaces<T>() where T : class =>
        Register(new(this, typeof(T)), typeof(T).GetInterfaces());

    public Binding BindSelf<T>() where T : class => Bind<T, T>();

    /// <summary>Binds a ready object to its type and interfaces. The scope neither injects nor disposes it.</summary>
    public Binding BindInstance<T>(T instance) where T : class =>
        Register(new(this, typeof(T), instance), [typeof(T), .. typeof(T).GetInterfaces()]);

    public void Install(IInstaller installer)
    {
        installer.InstallBindings(this);
    }

    public void Install<T>(params object[] arguments) where T : class, IInstaller =>
        Create<T>(arguments).InstallBindings(this);

    /// <summary>Ends the install: creates the eager services, then initialises all that ask for it, both in binding order.</summary>
    public void Start()
    {
        for (var i = 0; i < _bindings.Count; i++)
        {
            if (_bindings[i].IsEager)
                InstanceOf(_bindings[i]);
        }
        for (var i = 0; i < _bindings.Count; i++)
            Initialize(_bindings[i]);
    }

    /// <summary>Creates whatever does not exist yet: finds at once what would fail later.</summary>
    public void CreateAll()
    {
        for (var i = 0; i < _bindings.Count; i++)
            InstanceOf(_bindings[i]);
    }

    public T Resolve<T>() where T : class => (T)Resolve(typeof(T));

    private object Resolve(Type type) =>
        TryResolve(type) ?? throw new InjectionException($"{type.Name} is not bound");

    /// <summary>The service, or null when nobody bound it.</summary>
    public T? TryResolve<T>() where T : class => (T?)TryResolve(typeof(T));

    public object? TryResolve(Type type) => Find(type) is { } binding ? binding.Scope.InstanceOf(binding) : null;

    /// <summary>All services behind a contract in binding order, those of the ancestors first.</summary>
    public IReadOnlyList<T> ResolveAll<T>() where T : class
    {
        var inherited = _parent?.ResolveAll<T>() ?? [];
        return _contracts.TryGetValue(typeof(T), out var bindings)
            ? [.. inherited, .. bindings.Select(binding => (T)InstanceOf(binding))]
            : inherited;
    }

    /// <summary>Makes an object of a class that nobody bound; it belongs to the caller.</summary>
    public T Create<T>(params object[] arguments) where T : class => (T)Create(typeof(T), arguments);

    public object Create(Type type, params object[] arguments) => Construct(type, arguments);

    /// <summary>Fills the marked fields of a component, which the engine has made, and calls its marked operations.</summary>
    public void Inject(Component target)
    {
        var members = InjectionPlan.Of(target.GetType()).Members;
        if (members.Length == 0)
            return;
        foreach (var member in members)
        {
            try
            {
                member.Set(target, ValuesFor(member));
            }
            catch (InjectionException exception)
            {
                throw exception.Within(target.GetType());
            }
        }
        Trace?.Invoke($"inject {target.GetType().Name}");
    }

    /// <summary>Ends the scope: disposes what it created, newest first. Lookups go on, for whoever still holds the scope.</summary>
    public void Dispose()
    {
        while (_children.Count > 0)
            _children[^1].Dispose();
        _parent?._children.Remove(this);
        while (_disposables.Count > 0)
        {
            var disposable = _disposables[^1];
            _disposables.RemoveAt(_disposables.Count - 1);
            Trace?.Invoke($"dispose {disposable.GetType().Name}");
            World.Log.Guard(disposable, static service => service.Dispose());
        }
    }

    private void BindKnown<T>(T instance) where T : class => Register(new(this, typeof(T), instance), [typeof(T)]);

    private Binding Register(Binding binding, Type[] contracts)
    {
        _bindings.Add(binding);
        foreach (var contract in contracts)
        {
            if (!_contracts.TryGetValue(contract, out var bindings))
                _contracts.Add(contract, bindings = []);
            bindings.Add(binding);
        }
        return binding;
    }

    private Binding? Find(Type contract)
    {
        for (var scope = this; scope != null; scope = scope._parent)
        {
            if (scope._contracts.TryGetValue(contract, out var bindings))
            {
                return bindings is [var binding]
                    ? binding
                    : throw new InjectionException(
                        $"{contract.Name} is ambiguous: {string.Join(", ", bindings.Select(candidate => candidate.Type.Name))}");
            }
        }
        return null;
    }

    private object InstanceOf(Binding binding)
    {
        if (binding.Instance is { } known)
            return known;
        if (binding.IsConstructing)
            throw new InjectionException($"{binding.Type.Name} needs itself");

        var instance = binding.Construct(() => Construct(binding.Type, binding.Arguments));
        if (instance is IDisposable disposable)
            _disposables.Add(disposable);
        return instance;
    }

    private object Construct(Type type, object[] arguments)
    {
        try
        {
            var plan = InjectionPlan.Of(type);
            if (plan.Members.Length > 0 && !type.IsAssignableTo(typeof(Component)))
                throw new InjectionException("only components have marked fields; all else takes what it needs by its constructor");
            var constructor = plan.Constructor;
            var instance = constructor.Invoker.Invoke(ValuesFor(constructor.Dependencies, arguments).AsSpan());
            Trace?.Invoke($"create {type.Name}");
            return instance;
        }
        catch (InjectionException exception)
        {
            throw exception.Within(type);
        }
    }

    private object?[] ValuesFor(Dependency[] dependencies, object[] arguments)
    {
        var values = new object?[dependencies.Length];
        var left = arguments.ToList();
        for (var i = 0; i < dependencies.Length; i++)
        {
            var given = left.FindIndex(dependencies[i].Type.IsInstanceOfType);
            values[i] = given < 0 ? ValueOf(dependencies[i]) : left[given];
            if (given >= 0)
                left.RemoveAt(given);
        }
        return left is []
            ? values
            : throw new InjectionException($"nothing takes the given {left[0].GetType().Name}");
    }

    private object? ValueOf(Dependency dependency) =>
        dependency.IsOptional ? TryResolve(dependency.Type) ?? dependency.Default : Resolve(dependency.Type);

    private object?[] ValuesFor(InjectedMember member)
    {
        var values = new object?[member.Dependencies.Length];
        for (var i = 0; i < values.Length; i++)
            values[i] = ValueOf(member.Dependencies[i]);
        return values;
    }

    private void Initialize(Binding binding)
    {
        if (binding.IsInitialized || !binding.WantsInitialization)
            return;
        binding.IsInitialized = true;
        var service = (IInitializable)InstanceOf(binding);
        Trace?.Invoke($"initialize {binding.Type.Name}");
        World.Log.Guard(service, static service => service.Initialize());
    }
}
