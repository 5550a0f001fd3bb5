using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

/// <summary>What is seen of each shot of a gun: fire, a shell, smoke, the recoil, and sparks where it hits.</summary>
public sealed class GunShotEffects : Component
{
    private const int SparksOfHit = 4;

    /// <summary>Each gives one particle a shot.</summary>
    public IReadOnlyList<ParticleSystem> Shot { get; init; } = [];

    public ClipPlayer? Recoil { get; init; }

    public ParticleSystem? HitSparks { get; init; }

    public ParticleSystem? HitFlash { get; init; }

    public void Shoot()
    {
        foreach (var system in Shot)
            system.Emit(1);
        Recoil?.Play();
    }

    public void Hit(Vector2 place)
    {
        HitSparks?.Emit(SparksOfHit, place);
        HitFlash?.Emit(1, place);
    }
}
