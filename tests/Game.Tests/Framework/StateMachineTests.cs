/*
 * Checks the order in which a state machine leaves, enters and ticks its states. The states write
 * to one shared Journal, which also receives the machine's change event and the World's log lines,
 * so a test compares a single list to see the whole sequence. Menu, Battle and Broken are
 * registered by type and get their dependencies from the container; Result is added as an
 * instance. States are entered by EnterState, or by a transition whose condition holds during
 * UpdateMachine.
 */
using Zorvel.Framework.States;

namespace Zorvel.Tests.Framework;

public sealed class StateMachineTests : IDisposable
{
    private readonly World _world = new();
    private readonly Journal _journal = new();
    private readonly ContainerStateMachine _machine;

    public StateMachineTests()
    {
        // The states take the journal through their constructors, so it must be in the container
        // before the machine creates them.
        _world.Container.BindInstance(_journal);
        _machine = new ContainerStateMachine(_world.Container);
        _machine.Add<Menu>();
        _machine.Add<Battle>();
        _machine.Add<Broken>();
        _machine.OnStateChanged += () => _journal.Lines.Add("change");
        _world.Log.Written += line => _journal.Lines.Add($"{line.Channel}: {line.Text}");
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_state_is_left_up_to_its_first_wait_before_the_next_is_entered()
    {
        _world.Enter();
        _machine.EnterState<Menu>();
        Assert.True(_machine.TryGetState<Menu>(out var menu));
        var token = menu.Token;

        _machine.EnterState<Battle>();
        // The machine does not wait for Exit to finish. Menu runs as far as its wait for the next
        // frame, Battle is entered, and "menu left for good" follows frames later.
        Assert.Equal(["change", "menu entered", "change", "menu left", "battle entered"], _journal.Lines);
        Assert.True(token.IsCancellationRequested);

        _world.Frame();
        _world.Frame();
        Assert.Equal("menu left for good", _journal.Lines[^1]);
    }

    [Fact]
    public void The_active_state_is_left_when_it_is_entered_again_and_after_a_stop()
    {
        _machine.EnterState<Battle>();
        _machine.StopMachine();
        _machine.EnterState<Battle>();

        // StopMachine leaves Battle but does not forget it, so entering it again makes it leave a
        // second time before it is entered.
        Assert.Equal(
            ["change", "battle entered", "battle left", "change", "battle left", "battle entered"],
            _journal.Lines);
        // Entering a state after the stop does not renew the machine's token; it stays cancelled.
        Assert.True(_machine.CancellationToken.IsCancellationRequested);
    }

    [Fact]
    public void A_missing_state_leaves_the_old_one_in_charge()
    {
        _machine.EnterState<Battle>();
        _journal.Lines.Clear();

        // The change event and the exit of Battle come before the lookup fails, so Battle has been
        // left and yet still receives both updates.
        _machine.EnterState<Missing>();
        _machine.UpdateMachine();
        _machine.UpdateFixedMachine();

        Assert.Equal(
            [
                "change",
                "battle left",
                $"Warning: State with type ({typeof(Missing).FullName} is missing in the state machine)",
                "battle frame",
                "battle step",
            ],
            _journal.Lines);
    }

    [Fact]
    public void An_error_inside_a_state_is_logged_and_the_machine_goes_on()
    {
        _world.Enter();
        // Broken throws from Enter itself. EnterState must log that instead of passing it on, and
        // the next EnterState must still work.
        _machine.EnterState<Broken>();
        _machine.EnterState<Battle>();

        Assert.Contains(_journal.Lines, line => line.StartsWith("Error") && line.Contains("broken on entry"));
        Assert.Equal("battle entered", _journal.Lines[^1]);
    }

    [Fact]
    public void The_first_permitted_transition_hands_its_data_on_and_the_new_state_ticks_at_once()
    {
        var isOver = false;
        _machine.AddState(new Result(_journal));
        // This condition is false, so the transition is passed over although it was added first.
        _machine.AddTransition<Battle, Menu>(() => false);
        _machine.AddTransition<Battle, Result>(() => isOver);
        _machine.EnterState<Battle>();
        _machine.UpdateMachine();
        isOver = true;
        // The condition already holds here, but the fixed step just ticks Battle; transitions are
        // tried in UpdateMachine.
        _machine.UpdateFixedMachine();
        _machine.UpdateMachine();

        // The last update switches before it ticks, so Result gets its frame and Battle gets no
        // second one. The list has one "change", because a transition does not raise
        // OnStateChanged as EnterState does.
        Assert.Equal(
            ["change", "battle entered", "battle frame", "battle step", "battle left", "result of 7 coins", "result frame"],
            _journal.Lines);
        // Result can be entered only with payload data, which EnterState without arguments does
        // not supply.
        Assert.Throws<InvalidCastException>(_machine.EnterState<Result>);
    }

    private sealed class Journal
    {
        public List<string> Lines { get; } = [];
    }

    private sealed record Coins(int Amount) : IPayloadStateData;

    private sealed class Menu(Journal journal, World world) : State
    {
        public CancellationToken Token => CancellationTokenSource.Token;

        public override async Task Enter()
        {
            await base.Enter();
            journal.Lines.Add("menu entered");
        }

        /// <summary>
        /// The wait splits the exit in two, which lets a test see what the machine does while a
        /// state is still leaving.
        /// </summary>
        public override async Task Exit()
        {
            await base.Exit();
            journal.Lines.Add("menu left");
            await world.Waits.NextFrame();
            journal.Lines.Add("menu left for good");
        }
    }

    private sealed class Battle(Journal journal) : State, IUpdatableState, IFixedUpdatableState, IPayloadStateDataSource
    {
        public override Task Enter()
        {
            journal.Lines.Add("battle entered");
            return Task.CompletedTask;
        }

        public override Task Exit()
        {
            journal.Lines.Add("battle left");
            return Task.CompletedTask;
        }

        public void Update() => journal.Lines.Add("battle frame");

        public void FixedUpdate() => journal.Lines.Add("battle step");

        /// <summary>
        /// The transition reads this from the state being left and passes it to the Enter of the
        /// next, where Result casts it back to Coins.
        /// </summary>
        public IPayloadStateData GetPayloadData() => new Coins(7);
    }

    private sealed class Result(Journal journal) : IPayloadState, IExitableState, IUpdatableState
    {
        public Task Enter(IPayloadStateData data)
        {
            journal.Lines.Add($"result of {((Coins)data).Amount} coins");
            return Task.CompletedTask;
        }

        public Task Exit() => Task.CompletedTask;

        public void Update() => journal.Lines.Add("result frame");
    }

    private sealed class Broken : State
    {
        public override Task Enter() => throw new InvalidOperationException("broken on entry");
    }

    /// <summary>
    /// Not registered in the constructor, so that entering it takes the path for an unknown state.
    /// </summary>
    private sealed class Missing : State;
}
