namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps a body from moving sideways for a while after it appeared.</summary>
public sealed class StartXFreeze : Component
{
    public required float FreezeDuration { get; init; }

    protected override void OnStart() => StartRoutine(FreezeForAWhile(Node.Need<Body>()));

    private IEnumerator<Pause> FreezeForAWhile(Body body)
    {
        body.Freeze = Freeze.X | Freeze.Rotation;
        yield return Pause.Seconds(FreezeDuration);
        body.Freeze = Freeze.Rotation;
    }
}
