namespace Zorvel.Gameplay.Enemies;

/// <summary>Dust while something moves, and a last cloud when it stops. Clips call it.</summary>
public sealed class MoverEffectComponent : Component
{
    private bool _isStopped;

    public ParticleSystem? MoveParticle { get; init; }

    public ParticleSystem? StopParticle { get; init; }

    public void Move()
    {
        if (MoveParticle is { IsEmitting: false })
            MoveParticle.Play();
    }

    /// <summary>Once and for all.</summary>
    public void Stop()
    {
        if (_isStopped)
            return;
        _isStopped = true;
        MoveParticle?.Stop();
        StopParticle?.Play();
    }
}
