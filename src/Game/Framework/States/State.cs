using Zorvel.Framework.Startup;

namespace Zorvel.Framework.States;

/// <summary>
/// A step of a flow. It ends by entering the next one; whatever it waits for, it awaits inside <see cref="Enter"/>.
/// An override that wants a fresh token at every entry calls the base first. What it does with the loading screen
/// has no effect once that is gone.
/// </summary>
public abstract class State : IState, IExitableState, IHavingStateMachine
{
    protected StateMachine StateMachine { get; private set; } = null!;

    /// <summary>Ends the work of the state when it is left.</summary>
    protected CancellationTokenSource CancellationTokenSource { get; private set; } = new();

    public virtual void SetStateMachine(StateMachine stateMachine) => StateMachine = stateMachine;

    public virtual Task Enter()
    {
        CancellationTokenSource = new();
        return Task.CompletedTask;
    }

    public virtual Task Exit()
    {
        CancellationTokenSource.Cancel();
        return Task.CompletedTask;
    }

    public static void ShowProgress() => ProgressComponent.Instance?.Show();

    public static void HideProgress() => ProgressComponent.Instance?.Hide();

    /// <param name="key">One of <see cref="LoadingTexts"/>.</param>
    public static void SetProgressText(string key, params string[] values) => ProgressComponent.Instance?.SetProgressText(key, values);

    /// <param name="value">From 0 to 1.</param>
    public static void SetProgressValue(float value) => ProgressComponent.Instance?.SetProgressValue(value);

    public static void ShowFailure(Exception error) => ProgressComponent.Instance?.ShowFailure(error);

    public static async Task HideLoadingScreen(bool withAnimation)
    {
        HideProgress();
        if (LoadingScreenComponent.Instance is not { } screen)
            return;
        if (withAnimation)
            await screen.HideAsync();
        screen.SelfDestroy();
    }
}

/// <summary>A state that is entered without data.</summary>
public interface IState
{
    Task Enter();
}

/// <summary>What a state machine holds: every state can be left.</summary>
public interface IExitableState
{
    Task Exit();
}

/// <summary>A state that acts at every frame while it is active.</summary>
public interface IUpdatableState
{
    void Update();
}

/// <summary>A state that acts at every physics step while it is active.</summary>
public interface IFixedUpdatableState
{
    void FixedUpdate();
}

/// <summary>A state that is entered with data from the one before.</summary>
public interface IPayloadState
{
    Task Enter(IPayloadStateData data);
}

/// <summary>Marks what one state hands to the next.</summary>
public interface IPayloadStateData;

/// <summary>A state that has data for its successor when a transition leaves it.</summary>
public interface IPayloadStateDataSource
{
    IPayloadStateData GetPayloadData();
}

/// <summary>A state that is told its machine.</summary>
public interface IHavingStateMachine
{
    void SetStateMachine(StateMachine stateMachine);
}
