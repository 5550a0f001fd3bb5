namespace Zorvel.Gameplay.Weapons;

/// <summary>Lets the moments of a clip start and stop particles.</summary>
public sealed class ParticlePlayerFromAnimator : Component
{
    public required IReadOnlyList<ParticleSystem> Particles { get; init; }

    public void PlayParticles()
    {
        for (var i = 0; i < Particles.Count; i++)
            PlayParticlesAtIndex(i);
    }

    public void PlayParticlesAtIndex(int index) => Particles[index].Play();

    public void RestartParticlesAtIndex(int index) => Particles[index].Restart();

    public void StopParticlesAtIndex(int index) => Particles[index].Stop();
}
