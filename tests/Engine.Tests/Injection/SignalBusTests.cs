/*
 * Checks which subscribers hear a signal, and when. Signals are declared on the world's bus, but
 * the listeners sit on the bus of a child scope and hear only what is fired there.
 */
namespace Engine.Tests.Injection;

public class SignalBusTests
{
    [Fact]
    public void Signals_declared_above_reach_the_subscribers_of_their_own_scope()
    {
        using var world = new World();
        var heard = new List<string>();
        world.Container.Signals.Declare<Won>(withInterfaces: true);
        // An asynchronous signal waits for the next frame. Declared without interfaces, Lost never
        // reaches the listener for IEnd.
        world.Container.Signals.Declare<Lost>(asynchronous: true);
        var mode = new Container(world.Container, new Scene("Mode")).Resolve<SignalBus>();
        Action<IEnd> listener = signal => heard.Add($"any end: {signal.GetType().Name}");
        mode.Subscribe(listener);
        mode.Subscribe<Lost>(_ => heard.Add("lost"));

        // Fired on the world's bus, this one must not be heard in the child scope.
        world.Container.Signals.Fire(new Won());
        mode.Fire(new Won());
        mode.Fire(new Lost());
        Assert.Equal(["any end: Won"], heard);
        world.Frame();
        mode.Unsubscribe(listener);
        mode.Fire(new Won());

        Assert.Equal(["any end: Won", "lost"], heard);
        Assert.Throws<InvalidOperationException>(() => mode.Fire("undeclared"));
    }

    private interface IEnd;

    private sealed record Won : IEnd;

    private sealed record Lost : IEnd;
}
