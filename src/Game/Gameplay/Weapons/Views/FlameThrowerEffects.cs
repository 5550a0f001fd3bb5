namespace Zorvel.Gameplay.Weapons;

/// <summary>The jet of a flamethrower or cryo gun.</summary>
public sealed class FlameThrowerEffects : Component
{
    private readonly List<Spread> _particleStartSizes = [];

    public required IReadOnlyList<ParticleSystem> MainFlameEffect { get; init; }

    public void Play()
    {
        foreach (var system in MainFlameEffect)
            system.Play(withChildren: false);
    }

    /// <summary>What has left the mouth flies on.</summary>
    public void Stop()
    {
        foreach (var system in MainFlameEffect)
            system.Stop(withChildren: false);
    }

    public void MultiplySize(float val)
    {
        for (var i = 0; i < _particleStartSizes.Count; i++)
            MainFlameEffect[i].Size = _particleStartSizes[i] * val;
    }

    protected override void OnCreate() => _particleStartSizes.AddRange(MainFlameEffect.Select(static system => system.Size));
}
