namespace Zorvel.Gameplay.Combat;

/// <summary>The part of an effect that lasts on a hurt enemy, such as fire.</summary>
public sealed class DamageEffectTemplate : Component
{
    public required SortingGroup SortingGroup { get; init; }

    public required ParticleSystem ParticleSystem { get; init; }

    public bool IsPlaying => ParticleSystem.IsPlaying;

    public void Play() => ParticleSystem.Play();

    public void Stop() => ParticleSystem.Stop();

    public void SetSortingOrder(int order) => SortingGroup.Order = order;
}
