using Zorvel.Framework.States;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>A step in the life of a shown bubble.</summary>
public abstract class BubbleBoosterState : State
{
    protected BubbleBoosterStateMachine Bubble => (BubbleBoosterStateMachine)StateMachine;
}
