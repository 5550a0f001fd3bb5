using Zorvel.Framework.States;

namespace Zorvel.Offers.Bubbles;

/// <summary>One offer of help in a battle.</summary>
public abstract class BubbleBooster(Container container)
{
    /// <summary>Asked at every frame in which a bubble could come.</summary>
    public abstract bool CanActivate();

    /// <param name="attempt">Ends with the battle.</param>
    public abstract BubbleBoosterStateMachine Activate(CancellationToken attempt);

    protected BubbleBoosterStateMachine Start<TShow, TEffect>(CancellationToken attempt)
        where TShow : BubbleBoosterShowUIState<TEffect>
        where TEffect : BubbleBoosterState
    {
        var machine = new BubbleBoosterStateMachine(container, attempt);
        machine.Add<TShow>();
        machine.Add<TEffect>();
        machine.EnterState<TShow>();
        return machine;
    }
}

/// <summary>The life of a shown bubble: it waits for its reward, and then takes effect.</summary>
public sealed class BubbleBoosterStateMachine(Container container, CancellationToken attempt) : ContainerStateMachine(container)
{
    /// <summary>Ends with the battle in which the bubble came.</summary>
    public CancellationToken Attempt => attempt;

    public bool NeedToDispose { get; private set; }

    public bool BoosterWasActivated { get; set; }

    public override void StopMachine()
    {
        base.StopMachine();
        NeedToDispose = true;
    }
}

/// <summary>A step in the life of a shown bubble.</summary>
public abstract class BubbleBoosterState : State
{
    protected BubbleBoosterStateMachine Bubble => (BubbleBoosterStateMachine)StateMachine;
}
