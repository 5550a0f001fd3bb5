/*
 * Checks in which order nodes are placed, injected, created and disposed when containers and
 * scenes make them. Parts, rules and the installer write lines into one Journal, which the
 * constructor binds in the world's container, so that the order of the lines is the order of
 * events. The tests compare these lines after spawning a copy, opening and unloading a scene, or
 * starting a container.
 */
using System.Numerics;
using static Engine.Existence;

namespace Engine.Tests.Injection;

public sealed class ContainerObjectsTests : IDisposable
{
    private readonly World _world = new();
    private readonly Journal _journal = new();

    public ContainerObjectsTests() => _world.Container.BindInstance(_journal);

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_copy_is_placed_and_injected_before_it_is_created()
    {
        var template = new Template("Tower", () => new Node { new Node("Gun") { new Part() } });
        var parent = _world.Scenes.Spawn("Parent");
        parent.Position = new(5, 0);

        // The place is in world coordinates: the parent stands at (5, 0), yet the journal shows
        // <1, 2>.
        var part = _world.Container.Spawn<Part>(template, parent, new Vector2(1, 2));
        // On a node that already lives, the new part is created first and injected afterwards, the
        // reverse of a spawned copy.
        _world.Container.Add<Part>(part.Node);

        Assert.Equal(["Gun injected at <1, 2>", "Gun created", "Gun created unprepared", "Gun injected at <1, 2>"], _journal.Lines);
    }

    [Fact]
    public void A_scene_binds_its_services_fills_its_objects_and_wakes()
    {
        _world.Enter();
        var template = new Template("Coin", () => new Node { new Part() });
        // The scene's services are bound and initialized before the root wakes, so OnCreate can
        // rely on them.
        var scene = _world.Scenes.Open("Battle", [new Node("Root") { new Part(), new BattleInstaller() }]);
        Assert.Equal(
            ["installing", "Root injected at <0, 0>", "rules created", "rules initialized", "Root created"],
            _journal.Lines);

        // Spawned by the world's container, this copy outlives the scene, while the one from the
        // scene's container goes with it.
        var camera = _world.Container.Spawn(template);
        var coin = scene.Container!.Spawn(template);
        // The unloading is not awaited; the frame that follows lets it take effect.
        _world.Scenes.Unload(scene).Forget();
        _world.Frame();

        Assert.True(Exists(camera));
        Assert.False(Exists(coin));
        Assert.Equal("rules disposed", _journal.Lines[^1]);
        // A scene's container still finds the services of the world above it after the scene has
        // gone.
        Assert.Same(_journal, scene.Container.Resolve<Journal>());
    }

    [Fact]
    public void A_service_that_fails_to_initialize_is_logged_and_stops_nobody()
    {
        _world.Enter();
        var errors = new List<string>();
        _world.Log.Written += line => errors.Add(line.Text);
        _world.Container.Bind<Failing>();
        // Bound after the failing service, so its line shows that the start went on past the
        // exception.
        _world.Container.Bind<Rules>();

        _world.Container.Start();

        Assert.Contains("rules initialized", _journal.Lines);
        Assert.Contains("at once", Assert.Single(errors));
    }

    private sealed class Journal
    {
        public List<string> Lines { get; } = [];
    }

    private sealed class Part : Component
    {
        private Journal? _journal;

        [Inject]
        public void Construct(Journal journal)
        {
            _journal = journal;
            journal.Lines.Add($"{Node.Name} injected at {Node.Position}");
        }

        /// <summary>
        /// An empty field means that injection has not happened yet. The journal then comes
        /// straight from the world's container, and the line says so.
        /// </summary>
        protected override void OnCreate() =>
            (_journal ?? World.Container.Resolve<Journal>()).Lines.Add($"{Node.Name} created{(_journal == null ? " unprepared" : "")}");
    }

    private sealed class BattleInstaller : SceneInstaller
    {
        /// <summary>
        /// Filled before InstallBindings runs, which already writes to it.
        /// </summary>
        [Inject] private readonly Journal _journal = null!;

        public override void InstallBindings(Container container)
        {
            _journal.Lines.Add("installing");
            // Nobody asks for the rules in this scene; Eager has them made anyway.
            container.Bind<Rules>().Eager();
        }
    }

    private sealed class Rules : IInitializable, IDisposable
    {
        private readonly Journal _journal;

        public Rules(Journal journal)
        {
            _journal = journal;
            journal.Lines.Add("rules created");
        }

        public void Initialize() => _journal.Lines.Add("rules initialized");

        public void Dispose() => _journal.Lines.Add("rules disposed");
    }

    private sealed class Failing : IInitializable
    {
        public void Initialize() => throw new InvalidOperationException("at once");
    }
}
