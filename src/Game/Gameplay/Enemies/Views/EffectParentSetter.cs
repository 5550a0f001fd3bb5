namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets what an effect has already thrown out move on with whoever was hit.</summary>
public sealed class EffectParentSetter : Component
{
    public required IReadOnlyList<ParticleSystem> EffectParticles { get; init; }

    public void SetParent(Node? parent)
    {
        foreach (var particles in EffectParticles)
            particles.Carrier = parent;
    }
}
