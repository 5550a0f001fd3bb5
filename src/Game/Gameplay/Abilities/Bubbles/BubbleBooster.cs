namespace Zorvel.Gameplay.Abilities.Bubbles;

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
