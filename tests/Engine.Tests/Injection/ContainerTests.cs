/*
 * Checks how a container creates, shares, injects and ends services. Each test binds small private
 * classes to the world's container or to a child scope of it, resolves some and looks at the
 * result. Three kinds of record show the order of events: the container's trace, the lines in Log
 * and the calls noted by a button. The classes at the end stand for cases such as a service behind
 * several contracts, a cycle or an optional dependency.
 */
namespace Engine.Tests.Injection;

public sealed class ContainerTests : IDisposable
{
    private readonly List<string> _trace = [];
    private readonly World _world = new();
    private readonly Container _container;

    public ContainerTests()
    {
        _container = _world.Container;
        // From here on, creations and initializations are written to the list in the order in
        // which the container reports them.
        _container.Trace = _trace.Add;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_service_can_be_had_while_its_scope_is_installed_and_starts_with_it()
    {
        _container.Bind<Camera>().Eager();
        _container.Bind<Shop>();
        _container.Bind<Wallet>().With(100).Eager();
        _container.BindSelf<Machine>();
        // Resolving before the start creates the whole chain: Machine makes a StartState, which
        // needs Shop, which needs Wallet. A service is traced once its constructor is done, so
        // Wallet comes first and Machine last.
        _container.Resolve<Machine>();
        _trace.Add("-- installed");
        // The start makes only the eager service that is still missing, Camera; Wallet exists
        // already. Shop was created earlier but is initialized only now.
        _container.Start();

        Assert.Equal(
            ["create Wallet", "create Shop", "create StartState", "create Machine", "-- installed", "create Camera", "initialize Shop"],
            _trace);
        Assert.Equal(100, _container.Resolve<Machine>().State.Shop.Wallet.Amount);
    }

    [Fact]
    public void Each_form_binds_one_object_to_its_contracts_only()
    {
        var asset = new Wallet(5);

        // The three values tell whether the object is found as Wallet, as IWallet and as ISaved.
        Assert.Equal((true, true, true), Contracts(scope => scope.Bind<Wallet>().With(1)));
        Assert.Equal((false, true, true), Contracts(scope => scope.BindInterfaces<Wallet>().With(1)));
        Assert.Equal((false, true, false), Contracts(scope => scope.Bind<IWallet, Wallet>().With(1)));
        Assert.Equal((true, false, false), Contracts(scope => scope.BindSelf<Wallet>().With(1)));
        Assert.Equal((true, true, true), Contracts(scope => scope.BindInstance(asset)));

        (bool Self, bool Wallet, bool Saved) Contracts(Action<Container> bind)
        {
            // A fresh child scope for each form keeps the bindings apart.
            var scope = new Container(_container, new Scene("Any"));
            bind(scope);
            object?[] found = [scope.TryResolve<Wallet>(), scope.TryResolve<IWallet>(), scope.TryResolve<ISaved>()];
            // What is found under several contracts must be one and the same object; finding
            // nothing fails too.
            Assert.Single(found.OfType<object>().Distinct());
            return (found[0] != null, found[1] != null, found[2] != null);
        }
    }

    [Fact]
    public void An_object_gets_private_fields_of_its_base_class_then_its_operations()
    {
        _container.Bind<Wallet>().With(3);
        _container.Bind<Camera>();
        var button = new BuyButton();

        // The button was made with new, so the container only fills it. The base class goes first,
        // and its operation can already read the wallet from the injected field.
        _container.Inject(button);

        Assert.Equal(["base with 3", "buy with Camera and no sound"], button.Calls);
    }

    [Fact]
    public void Given_values_are_matched_by_type_and_in_order()
    {
        _container.Bind<Camera>();

        // The two strings go to title and text in the order given, the number goes to size, and
        // the camera comes from the container.
        var label = _container.Create<Label>("title", 4, "text");

        Assert.Equal(("title", "text", 4), (label.Title, label.Text, label.Size));
        // A value that no parameter takes is an error that names its type, here Single.
        Assert.Contains("Single", Assert.Throws<InjectionException>(() => _container.Create<Label>("title", 4, "text", 1f)).Message);
    }

    [Fact]
    public void A_child_scope_sees_its_ancestors_and_ends_without_them()
    {
        _container.Bind<Camera>();
        _container.Bind<Log>();
        var mode = new Container(_container, new Scene("Mode"));
        mode.Bind<First>();
        mode.Bind<Second>().Eager();
        mode.Start();
        // The log belongs to the parent, so it outlives the child scope and can record its end.
        var log = mode.Resolve<Log>();

        mode.Dispose();
        // A second disposal must add no lines.
        mode.Dispose();

        // Second needs First, so First was made earlier and ends later.
        Assert.Equal(["end of Second", "end of First"], log.Lines);
        // Even after its end the child passes requests on to its parent, but the parent never sees
        // what the child bound.
        Assert.Same(_container.Resolve<Camera>(), mode.Resolve<Camera>());
        Assert.Null(_container.TryResolve<First>());
        _container.Dispose();
        Assert.Equal("end of Log", log.Lines[^1]);
    }

    [Fact]
    public void All_services_behind_a_contract_come_in_binding_order()
    {
        _container.Bind<Log>();
        _container.Bind<Second>();
        _container.Bind<First>();
        // Creating First before Second shows that the order below comes from the bindings and not
        // from creation.
        _container.Resolve<First>();

        Assert.Equal([typeof(Second), typeof(First)], _container.ResolveAll<IPart>().Select(part => part.GetType()));
        // Asking for a single service is an error where two fit, and the message lists both.
        Assert.Contains("Second, First", Assert.Throws<InjectionException>(_container.Resolve<IPart>).Message);
    }

    [Fact]
    public void A_service_that_cannot_be_made_names_the_way_to_the_fault()
    {
        _container.Bind<Shop>();
        _container.Bind<Hen>();
        _container.Bind<Egg>();

        // The message gives the path from the service asked for to the one that is missing.
        Assert.Equal("Shop → IWallet is not bound", Assert.Throws<InjectionException>(_container.Resolve<Shop>).Message);
        // The two classes need each other; the container must notice the circle instead of going
        // round it forever.
        Assert.StartsWith("Hen → Egg → Hen needs itself", Assert.Throws<InjectionException>(_container.Resolve<Hen>).Message);
        Assert.StartsWith("Late → only components", Assert.Throws<InjectionException>(() => _container.Create<Late>()).Message);
    }

    private interface IWallet
    {
        int Amount { get; }
    }

    private interface ISaved;

    private interface IPart;

    private sealed class Wallet(int amount) : IWallet, ISaved
    {
        public int Amount => amount;
    }

    private sealed class Camera
    {
        public override string ToString() => "Camera";
    }

    private sealed class Shop(IWallet wallet) : IInitializable
    {
        public IWallet Wallet => wallet;

        /// <summary>
        /// Empty because the container's trace notes the call.
        /// </summary>
        public void Initialize()
        {
        }
    }

    private sealed class Machine(Container container)
    {
        /// <summary>
        /// Made inside the constructor from a class that is not bound, so StartState is traced
        /// before Machine.
        /// </summary>
        public StartState State { get; } = container.Create<StartState>();
    }

    private sealed class StartState(Shop shop)
    {
        public Shop Shop => shop;
    }

    private abstract class Button : Component
    {
        [Inject] private readonly IWallet _wallet = null!;

        public List<string> Calls { get; } = [];

        [Inject]
        private void Construct() => Calls.Add($"base with {_wallet.Amount}");
    }

    private sealed class BuyButton : Button
    {
        /// <summary>
        /// Log is not bound in the test that uses this button, so the field stays null without an
        /// error.
        /// </summary>
        [Inject(Optional = true)] private readonly Log? _log = null;

        [Inject]
        private void Construct(Camera camera, ISaved saved, IPart? sound = null) =>
            Calls.Add($"buy with {camera} and {(_log ?? (object?)sound) ?? "no sound"}");
    }

    private sealed class Label(string title, int size, string text, Camera camera)
    {
        public string Title => title;
        public string Text => text;
        public int Size => size;
        public Camera Camera => camera;
    }

    private sealed class Log : IDisposable
    {
        public List<string> Lines { get; } = [];

        public void Dispose() => Lines.Add("end of Log");
    }

    private sealed class First(Log log) : IPart, IDisposable
    {
        public void Dispose() => log.Lines.Add("end of First");
    }

    private sealed class Second(Log log, First first) : IPart, IDisposable
    {
        public First First => first;

        public void Dispose() => log.Lines.Add("end of Second");
    }

    private sealed class Late
    {
        /// <summary>
        /// This class is no component, so a field marked for injection makes its creation fail.
        /// </summary>
        [Inject] public readonly Camera Camera = null!;
    }

    private sealed class Hen(Egg egg)
    {
        public Egg Egg => egg;
    }

    private sealed class Egg(Hen hen)
    {
        public Hen Hen => hen;
    }
}
