namespace Zorvel.Framework.Pauses;

/// <summary>
/// The one pause that its owner can hold: taking or releasing it twice counts once, and it ends with the owner at the latest.
/// </summary>
public sealed class GamePause(Component owner)
{
    private CancellationTokenRegistration _ownersEnd;

    public bool IsHeld { get; private set; }

    public void Take()
    {
        if (IsHeld)
            return;
        IsHeld = true;
        TimeScaleService.PauseGame();
        _ownersEnd = owner.DestroyToken.Register(Release);
    }

    public void Release()
    {
        if (!IsHeld)
            return;
        IsHeld = false;
        _ownersEnd.Unregister();
        TimeScaleService.PlayGame();
    }

    /// <summary>The game stays still in between. Without a pause there is nothing to hand on.</summary>
    public void HandTo(GamePause next)
    {
        if (!IsHeld)
            return;
        next.Take();
        Release();
    }
}
