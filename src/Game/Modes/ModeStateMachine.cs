using Zorvel.Framework.States;

namespace Zorvel.Modes;

/// <summary>A machine that ticks its active state in every frame and physics step, from a new token until it is stopped.</summary>
public abstract class ModeStateMachine(Container container) : ContainerStateMachine(container)
{
    private readonly Waits _waits = container.World.Waits;

    public override void SetupNewToken()
    {
        base.SetupNewToken();
        Tick(token => _waits.NextFrame(token), UpdateMachine).Forget();
        Tick(token => _waits.Steps(1, token), UpdateFixedMachine).Forget();
    }

    private async Task Tick(Func<CancellationToken, Task> wait, Action update)
    {
        while (true)
        {
            await wait(CancellationToken.Token);
            update();
        }
    }
}
