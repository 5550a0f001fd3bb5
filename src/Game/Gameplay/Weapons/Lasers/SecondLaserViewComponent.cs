using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A beam that jumps on from one enemy to another, as long as the laser's own beam is seen.</summary>
public sealed class SecondLaserViewComponent : Component, ILateUpdate
{
    private LaserWeapon? _laserWeapon;
    private Healthable? _from;
    private Healthable? _to;
    private Healthable? _mainTarget;

    /// <summary>Off in the template.</summary>
    public required LaserBeam Beam { get; init; }

    /// <summary>At the far end; it hangs on the beam.</summary>
    public required Node HitEffectTransform { get; init; }

    public bool IsActive => Beam.Node.IsActive;

    public void Initialize(LaserWeapon laserWeapon) => _laserWeapon = laserWeapon;

    /// <param name="mainTarget">On whom the laser's own beam lies.</param>
    public void Join(Healthable mainTarget, Healthable from, Healthable to) => (_mainTarget, _from, _to) = (mainTarget, from, to);

    public void LateUpdate()
    {
        if (_laserWeapon is not { InAttack: true, LaserView.InAttackNow: true } || !_mainTarget.IsLiving() || !_from.IsLiving() || !_to.IsLiving())
        {
            Beam.Node.SetActive(false);
            return;
        }
        var (start, end) = (_from.DamageColliderComponent.Center, _to.DamageColliderComponent.Center);
        Node.Position = start;
        Node.Right = end - start;
        Beam.Length = (end - start).Length();
        HitEffectTransform.Position = end;
        HitEffectTransform.Rotation = 0;
        Beam.Node.SetActive(true);
    }
}
