namespace Zorvel.Gameplay.Weapons;

/// <summary>Lets the moments of a clip start particles.</summary>
public sealed class ParticlePlayerFromAnimator : Component
{
    public required IReadOnlyList<ParticleSystem> Particles { get; init; }

    public void PlayParticles()
    {
        foreach (var system in Particles)
            system.Play();
    }
}
