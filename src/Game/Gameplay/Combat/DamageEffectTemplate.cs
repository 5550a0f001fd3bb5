namespace Zorvel.Gameplay.Combat;

/// <summary>The part of an effect that lasts on a hurt enemy, such as fire.</summary>
public sealed class DamageEffectTemplate : Component
{
    public required SortingGroup SortingGroup { get; init; }

    public required ParticleSystem ParticleSystem { get; init; }

    public void Play() => ParticleSystem.Play();

    public void SetSortingOrder(int order) => SortingGroup.Order = order;
}
