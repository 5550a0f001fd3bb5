namespace Engine;

/// <summary>What particles fly against and what becomes of them there.</summary>
public sealed record ParticleCollision(ContactFilter Filter)
{
    /// <summary>The part of the speed with which a particle springs up from the ground; at 0 it ends there.</summary>
    public float Bounce { get; init; }
}
