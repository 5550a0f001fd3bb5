using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The special attack of a weapon, which the player buys with energy. This part only times it.</summary>
public abstract class BaseBoosterComponent : Component
{
    private CancellationTokenSource? _cts;

    public event Action? BoosterStarted;

    /// <summary>After its full time; not when it was cut short.</summary>
    public event Action? BoosterFinished;

    public BaseAnimator? BoosterAnimator { get; init; }

    /// <summary>How long it lasts, in seconds.</summary>
    public float ReturnTime { get; init; }

    /// <summary>False if it was cut short.</summary>
    public virtual async Task<bool> Activate(BoosterType type)
    {
        BoosterAnimator?.SetBoosterTrigger();
        BoosterStarted?.Invoke();
        if (ReturnTime > 0)
        {
            using var cts = _cts = CancellationTokenSource.CreateLinkedTokenSource(DestroyToken);
            if (!await World.Waits.Seconds(ReturnTime, cts.Token).Quietly())
                return false;
        }
        BoosterFinished?.Invoke();
        return true;
    }

    public virtual void ForceDeactivate() => _cts.CancelAndDisposeSafe();
}
