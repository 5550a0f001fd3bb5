using System.Diagnostics.CodeAnalysis;

namespace Zorvel.Framework.States;

/// <summary>
/// Runs a flow of states. It starts the entry and the exit of a state and waits for neither: what a state does
/// before its first wait is over when the next one is entered, the rest goes on beside it.
/// </summary>
public class StateMachine
{
    private readonly Dictionary<Type, IExitableState> _states = [];
    private readonly Dictionary<Type, List<ITransition>> _transitions = [];

    /// <summary>Raised before <see cref="EnterState{T}()"/> changes the state.</summary>
    public event Action? OnStateChanged;

    public bool Initialized { get; private set; }

    /// <summary>Ends the loops and waits of the whole machine.</summary>
    public CancellationTokenSource CancellationToken { get; private set; } = new();

    /// <summary>The state entered last, also after it was left for one that does not exist.</summary>
    public IExitableState? ActiveState { get; private set; }

    public IReadOnlyDictionary<Type, IExitableState> States => _states;

    public IReadOnlyDictionary<Type, List<ITransition>> Transitions => _transitions;

    public void AddState(IExitableState state)
    {
        _states.Add(state.GetType(), state);
        (state as IHavingStateMachine)?.SetStateMachine(this);
    }

    public bool RemoveState(IExitableState state) => _states.Remove(state.GetType());

    public bool TryGetState(Type type, [NotNullWhen(true)] out IExitableState? state) => _states.TryGetValue(type, out state);

    public bool TryGetState<T>([NotNullWhen(true)] out T? state) where T : class, IExitableState =>
        (state = _states.GetValueOrDefault(typeof(T)) as T) != null;

    public void AddTransition(ITransition transition)
    {
        if (!_transitions.TryGetValue(transition.FromState, out var transitions))
            _transitions.Add(transition.FromState, transitions = []);
        transitions.Add(transition);
    }

    public void AddTransition<TFrom, TTo>(Func<bool> permission) =>
        AddTransition(new LambdaTransition(typeof(TFrom), typeof(TTo), permission));

    public void EnterState<T>()
    {
        OnStateChanged?.Invoke();
        ChangeState<T>();
    }

    public void EnterState<T>(IPayloadStateData data) => ChangeState<T>(data);

    public void ChangeState<T>() => ChangeState(typeof(T));

    public void ChangeState<T>(IPayloadStateData data) => ChangeState(typeof(T), data);

    public void ChangeState(Type type)
    {
        if (Replace(type) is { } state)
            Run(((IState)state).Enter);
    }

    public void ChangeState(Type type, IPayloadStateData data)
    {
        if (Replace(type) is { } state)
        {
            var target = (IPayloadState)state;
            Run(() => target.Enter(data));
        }
    }

    public void ReloadState()
    {
        if (ActiveState is not { } state)
            return;
        Run(state.Exit);
        Run(((IState)state).Enter);
    }

    /// <summary>One frame: a permitted transition first, then the state that is active after it.</summary>
    public void UpdateMachine()
    {
        if (GetPermittedStateForTransition() is { } target)
        {
            if (ActiveState is IPayloadStateDataSource source && target is IPayloadState)
                ChangeState(target.GetType(), source.GetPayloadData());
            else
                ChangeState(target.GetType());
        }
        (ActiveState as IUpdatableState)?.Update();
    }

    /// <summary>One physics step; it never changes the state.</summary>
    public void UpdateFixedMachine() => (ActiveState as IFixedUpdatableState)?.FixedUpdate();

    public void ConfirmInitialization() => Initialized = true;

    public void ResetInitialization() => Initialized = false;

    public virtual void SetupNewToken() => CancellationToken = new();

    /// <summary>Leaves the active state, which stays the active one.</summary>
    public virtual void StopMachine()
    {
        CancellationToken.Cancel();
        if (ActiveState is { } state)
            Run(state.Exit);
    }

    /// <summary>Leaves the active state and makes another one active, or none if there is no such state.</summary>
    private IExitableState? Replace(Type type)
    {
        if (ActiveState is { } left)
            Run(left.Exit);
        if (!TryGetState(type, out var state))
        {
            World.Current.Log.Warning($"State with type ({type.FullName} is missing in the state machine)");
            return null;
        }
        World.Current.Events.Add(GetType().Name, "enters", type.Name);
        return ActiveState = state;
    }

    private IExitableState? GetPermittedStateForTransition() =>
        ActiveState != null
        && _transitions.TryGetValue(ActiveState.GetType(), out var transitions)
        && transitions.Find(transition => transition.GetPermission()) is { } permitted
            ? _states.GetValueOrDefault(permitted.ToState)
            : null;

    /// <summary>
    /// Whatever goes wrong in a state ends that state's work and reaches the log, never the machine. A player who still
    /// waits for the game reads of it.
    /// </summary>
    private static void Run(Func<Task> step)
    {
        Started().Forget();

        async Task Started()
        {
            try
            {
                await step();
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                State.ShowFailure(error);
                throw;
            }
        }
    }
}

/// <summary>A machine whose states get their services from a container.</summary>
public class ContainerStateMachine(Container container) : StateMachine
{
    public T Create<T>() where T : class => container.Create<T>();

    public void Add<T>() where T : class, IExitableState => AddState(Create<T>());

    /// <summary>A service of the machine's scope, for those who stand outside of it.</summary>
    public T Resolve<T>() where T : class => container.Resolve<T>();
}
