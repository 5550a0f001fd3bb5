namespace Zorvel.Gameplay.Weapons;

/// <summary>The rockets in the rack: they leave one by one, and come back one by one.</summary>
public sealed class RocketWeaponViewComponent : Component
{
    private const float SecondsToLoadOne = 0.15f;

    private int _currentWeaponRocketIndex;

    public required IReadOnlyList<ParticleSystem> SimpleShotParticles { get; init; }

    /// <summary>In the order in which they leave.</summary>
    public required IReadOnlyList<Node> WeaponRockets { get; init; }

    public required ClipPlayer Recoil { get; init; }

    public void Init()
    {
        _currentWeaponRocketIndex = 0;
        foreach (var rocket in WeaponRockets)
            rocket.SetActive(false);
    }

    public void PlayShotAnimation()
    {
        if (_currentWeaponRocketIndex < WeaponRockets.Count)
            WeaponRockets[_currentWeaponRocketIndex++].SetActive(false);
        foreach (var particles in SimpleShotParticles)
            particles.Restart();
        Recoil.Play();
    }

    /// <summary>Also called by the clip with which the launcher appears.</summary>
    public void PlayReloadAnimation()
    {
        _currentWeaponRocketIndex = 0;
        StartRoutine(ReloadRout());
    }

    private IEnumerator<Pause> ReloadRout()
    {
        foreach (var rocket in WeaponRockets)
        {
            yield return Pause.Seconds(SecondsToLoadOne);
            rocket.SetActive(true);
        }
    }
}
