namespace Zorvel.Gameplay.Weapons;

/// <summary>The jet of a flamethrower or cryo gun.</summary>
public sealed class FlameThrowerEffects : Component
{
    private readonly List<(Spread Size, Spread Speed)> _starts = [];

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

    /// <summary>It grows from the mouth, like the box in which it hurts.</summary>
    public void MultiplySize(float val)
    {
        foreach (var (system, start) in MainFlameEffect.Zip(_starts))
            (system.Size, system.Speed) = (start.Size * val, start.Speed * val);
    }

    protected override void OnCreate() => _starts.AddRange(MainFlameEffect.Select(static system => (system.Size, system.Speed)));
}
