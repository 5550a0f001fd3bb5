namespace Zorvel.Gameplay.Cameras;

/// <summary>Takes an effect away after its time.</summary>
public sealed class EffectDestroyTimer : Component
{
    public float TimeToDestroy { get; init; }

    protected override void OnStart() => Node.Destroy(TimeToDestroy);
}
