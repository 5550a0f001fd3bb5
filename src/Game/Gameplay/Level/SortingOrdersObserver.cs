using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Level;

/// <summary>Keeps blocks and enemies in front of each other as they belong.</summary>
public sealed class SortingOrdersObserver(IZorvelRuntimeService runtimeService, World world)
{
    private CancellationTokenSource? _cts;

    /// <summary>Goes on until it is stopped or the token is cancelled; an earlier start ends.</summary>
    public void Start(CancellationToken stateMachineToken)
    {
        Stop();
        _cts = CancellationTokenSource.CreateLinkedTokenSource(stateMachineToken);
        UpdateSortingOrder();
        world.Waits.EachFrame(UpdateSortingOrder, _cts.Token);
    }

    public void Stop() => _cts.CancelAndDisposeSafe();

    public void UpdateSortingOrder()
    {
        runtimeService.Level.Tower.Blocks.SetSortingOrder();
        runtimeService.CurrentEnemiesController.SetSortingOrder();
    }
}
