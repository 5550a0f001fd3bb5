namespace Zorvel.Gameplay.Abilities;

/// <summary>The special attack of a weapon, which the player buys with energy.</summary>
public abstract class BaseBoosterComponent : Component
{
    public event Action? BoosterStarted;

    public event Action? BoosterFinished;

    protected void InvokeStarted() => BoosterStarted?.Invoke();

    protected void InvokeFinished() => BoosterFinished?.Invoke();
}
