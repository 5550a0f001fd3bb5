using Zorvel.Framework.States;

namespace Zorvel.Services;

/// <summary>A machine that ticks its active state in every frame and physics step, from a new token until it is stopped.</summary>
public abstract class ModeStateMachine(Container container) : ContainerStateMachine(container)
{
    private readonly Waits _waits = container.World.Waits;

    public override void SetupNewToken()
    {
        base.SetupNewToken();
        _waits.EachFrame(UpdateMachine, CancellationToken.Token);
        _waits.EachStep(UpdateFixedMachine, CancellationToken.Token);
    }
}
