namespace Zorvel.Gameplay.Enemies;

/// <summary>Gives the effect beside it back when it has played.</summary>
public sealed class ReturnToPoolComponent : Component
{
    public required float TimeToDestroy { get; init; }

    public void StartReturnToPool() => StartRoutine(ReturnLater());

    private IEnumerator<Pause> ReturnLater()
    {
        yield return Pause.Seconds(TimeToDestroy);
        Node.Need<PoolableComponent>().TryToRelease();
    }
}
