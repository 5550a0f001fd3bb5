using System.Collections.Concurrent;

namespace Engine;

/// <summary>One running game: its clock, its objects and everything they stand on. Several can run in one process.</summary>
public sealed class World : IDisposable
{
    private static readonly AsyncLocal<World?> Running = new();

    private readonly MainThread _thread;
    private readonly ConcurrentDictionary<Type, object> _shared = new();
    private bool _quit;
    private bool _isAskedToQuit;

    public World(WorldOptions? options = null)
    {
        Options = options ?? new WorldOptions();
        _thread = new MainThread(this);
        Log = new EngineLog();
        Clock = new Clock(Options);
        Events = new EventLog(Clock);
        Random = new Randomness(Options.Seed);
        LooksRandom = new Randomness(Options.Seed + 1);
        SceneryRandom = new Randomness(Options.Seed + 2);
        Waits = new Waits(Clock, Log);
        Workers = new Workers(Options, Clock);
        Hooks = new Hooks(Log);
        Routines = new Routines(Clock, Log);
        Graveyard = new Graveyard(Clock);
        DataFolder = new DataFolder(Options.DataFolder);
        Storage = new Storage(this);
        Network = new Network(this);
        Device = new Device(this);
        Counters = new Counters();
        Scenes = new Scenes(this);
        Input = new Input();
        PointerEvents = new PointerEvents(this);
        Layout = new Layout(this);
        Physics = new Physics(this);
        Tweens = new Tweens(this);
        Animations = new Animations(this);
        Particles = new Particles(this);
        Audio = new Audio(this);
        Screen = new Screen(Options);
        Drawings = new DrawingLibrary(this);
        Fonts = new FontLibrary(this);
        Assets = new Assets(this);
        Container = new Container(this);
        Enter();
    }

    /// <summary>The game that runs here; it follows tasks and background work.</summary>
    public static World Current => Running.Value ?? throw new InvalidOperationException("No game is running here.");

    public static World? CurrentOrNone => Running.Value;

    public WorldOptions Options { get; }
    public EngineLog Log { get; }
    public EventLog Events { get; }
    public Clock Clock { get; }
    public Waits Waits { get; }
    public Workers Workers { get; }
    public DataFolder DataFolder { get; }
    public Storage Storage { get; }
    public Network Network { get; }
    public Device Device { get; }
    public Counters Counters { get; }
    public Scenes Scenes { get; }
    public DrawingLibrary Drawings { get; }
    public FontLibrary Fonts { get; }
    public Assets Assets { get; }
    public Input Input { get; }
    public PointerEvents PointerEvents { get; }
    public Layout Layout { get; }
    public Physics Physics { get; }
    public Tweens Tweens { get; }
    public Animations Animations { get; }
    public Particles Particles { get; }
    public Audio Audio { get; }
    public Screen Screen { get; }
    public Cameras Cameras { get; } = new();
    public Resources Resources { get; } = new();

    /// <summary>The services of the whole application; those of a scene live in a scope below it.</summary>
    public Container Container { get; }

    /// <summary>None in a game without a window.</summary>
    public IRenderer? Renderer { get; set; }

    /// <summary>The shared generator of the rules: the order of draws is behaviour.</summary>
    public Randomness Random { get; }

    /// <summary>For particles, shakes and other things that only look.</summary>
    public Randomness LooksRandom { get; }

    /// <summary>For scenery, of which a wide window shows more: that must change nothing else.</summary>
    public Randomness SceneryRandom { get; }

    internal Hooks Hooks { get; }
    internal Routines Routines { get; }
    internal Graveyard Graveyard { get; }
    internal SpareLists<Component> SpareComponentLists { get; } = new();

    /// <summary>The game's one object of a kind, made when somebody first asks for it: a home for what would be static elsewhere.</summary>
    public T Shared<T>(Func<World, T> make) where T : class =>
        (T)_shared.GetOrAdd(typeof(T), static (_, given) => given.make(given.world), (make, world: this));

    /// <summary>Makes this the current game of the calling thread; continuations come back to it.</summary>
    public void Enter()
    {
        if (Running.Value != this)
            Running.Value = this;
        if (SynchronizationContext.Current != _thread)
            SynchronizationContext.SetSynchronizationContext(_thread);
    }

    /// <summary>One sixtieth of a second, from input to burial.</summary>
    public void Frame(bool draw = false)
    {
        Enter();
        Counters.BeginFrame();
        Clock.NextFrame();

        Input.NextFrame();
        PointerEvents.Dispatch();

        while (Clock.TakeStep())
        {
            Hooks.FixedUpdate();
            Routines.AdvanceStep();
            Waits.Step();
            Physics.Step();
        }

        Hooks.Update();

        Routines.Advance();
        Tweens.Advance();

        _thread.RunPosted();
        Workers.Deliver();
        Waits.Frame();
        Waits.EndUpdate();

        Animations.Advance();

        Hooks.LateUpdate();

        Hooks.StartAll();
        Layout.Settle();
        Particles.Advance();
        Audio.Advance();
        if (draw)
            Draw();

        Waits.EndFrame();
        Graveyard.Bury();
        Storage.Advance();
        Counters.EndFrame();
        if (_isAskedToQuit)
            Quit();
    }

    /// <summary>Ends the game after this frame.</summary>
    public void AskToQuit() => _isAskedToQuit = true;

    /// <summary>The game has ended.</summary>
    public bool IsOver => _quit;

    /// <summary>Tells every component that the game ends, then takes everything down.</summary>
    public void Quit()
    {
        if (_quit)
            return;
        _quit = true;
        Enter();
        foreach (var component in Scenes.AllComponents(includeInactive: true).ToList())
            Log.Guard(component, static c => c.Quit());
        Scenes.UnloadAll();
        Container.Dispose();
        Storage.Close();
        Workers.Stop();
        Drawings.Dispose();
        Fonts.Dispose();
        Network.Dispose();
    }

    private void Draw()
    {
        Physics.ShowBetweenSteps();
        Renderer?.Draw(this);
        Physics.ShowSteps();
    }

    public void Dispose() => Quit();
}
