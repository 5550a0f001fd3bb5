using Zorvel.Framework.States;

namespace Zorvel.Gameplay.Abilities.Bubbles;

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
