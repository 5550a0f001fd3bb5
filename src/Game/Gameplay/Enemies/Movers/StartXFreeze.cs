namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps an enemy from moving sideways for a while after it appeared.</summary>
public sealed class StartXFreeze : Component
{
    public required float FreezeDuration { get; init; }

    protected override void OnStart()
    {
        if (Node.GetInParents<SimpleEnemy>() is { } enemy)
            StartRoutine(FreezeForAWhile(enemy.Mover.Body));
    }

    private IEnumerator<Pause> FreezeForAWhile(Body body)
    {
        body.Freeze = Freeze.X | Freeze.Rotation;
        yield return Pause.Seconds(FreezeDuration);
        body.Freeze = Freeze.Rotation;
    }
}
