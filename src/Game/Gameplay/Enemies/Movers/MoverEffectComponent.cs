namespace Zorvel.Gameplay.Enemies;

/// <summary>Ends the dust of something that has run, with a last cloud.</summary>
public sealed class MoverEffectComponent : Component
{
    private bool _isStopped;

    public ParticleSystem? MoveParticle { get; init; }

    public ParticleSystem? StopParticle { get; init; }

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
