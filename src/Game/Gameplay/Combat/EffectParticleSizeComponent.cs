using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Combat;

/// <summary>Makes an effect as large as the blast that it shows.</summary>
public sealed class EffectParticleSizeComponent : Component
{
    public required IReadOnlyList<ParticleSystem> ResizableParticles { get; init; }

    /// <summary>One for each particle system.</summary>
    public required IReadOnlyList<float> DefaultSizes { get; init; }

    public void Resize(float newRadius)
    {
        if (ResizableParticles.Count != DefaultSizes.Count)
        {
            Log.Gameplay.Error($"Resize effect {Node.Name} is impossible!");
            return;
        }
        for (var i = 0; i < ResizableParticles.Count; i++)
            ResizableParticles[i].Size = DefaultSizes[i] * newRadius;
    }
}
