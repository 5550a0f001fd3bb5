/*
 * Draws a chain of random other targets whenever the main target changes or a chained enemy dies.
 * ApplyBuff fills the chain and aims the beams, while Update drives DealDamage through a frame
 * counter, so aiming and hurting run apart. Beam i, slot i of _targets and link i of the chain
 * belong together.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The beam jumps on from its target, from one enemy to the next.</summary>
public sealed class LaserAdditionalBulletBuff(LaserAdditionalBulletBuffData data) : WeaponToEnemyBuff, IUpdate
{
    private const int FramesRequired = 2;

    private readonly List<SecondLaserViewComponent> _lasers = [];
    private readonly List<Healthable> _chain = [];

    /// <summary>Where each beam ends.</summary>
    private readonly Healthable?[] _targets = new Healthable?[data.EnemiesCount];

    private readonly BuffDamageData _hit = new(0, BuffType.laserAdditionalBullet, DamageType.DirectHit);

    [Inject] private readonly Container _container = null!;

    private InvokeActionByFrame _attack = null!;
    private Healthable? _enemy;

    private LaserWeapon Laser => (LaserWeapon)Weapon;

    public override void Initialize()
    {
        while (_lasers.Count < data.EnemiesCount)
        {
            // Filling up to the count means a second call spawns no further beams.
            _lasers.Add(_container.Spawn<SecondLaserViewComponent>(Laser.LaserView.SecondLaserViewTemplate, Node));
            _lasers[^1].Initialize(Laser);
        }
        _attack = new InvokeActionByFrame(DealDamage, FramesRequired);
    }

    public override void ApplyBuff(Healthable enemy)
    {
        // An empty chain passes this test too, so it is redrawn only for another main target.
        if (enemy == _enemy && _chain.TrueForAll(LivingTargets.IsLiving))
            return;
        _enemy = enemy;
        DrawChain(enemy);
        for (var i = 0; i < _chain.Count; i++)
        {
            _targets[i] = _chain[i];
            // With A and B in the chain, the beams run from the enemy to A and from A to B.
            _lasers[i].Join(enemy, from: i == 0 ? enemy : _chain[i - 1], to: _chain[i]);
        }
    }

    public void Update() => _attack.Update(World.Clock.Delta);

    protected override void OnDestroy() => _lasers.ForEach(static laser => laser.Node.Destroy());

    private void DrawChain(Healthable enemy)
    {
        _chain.Clear();
        _chain.AddRange(Laser.AvailableTargets);
        _chain.Remove(enemy);
        // With five targets and two beams, four remain without the main one, and two of those are
        // dropped at random.
        while (_chain.Count > _lasers.Count)
            _chain.RemoveAt(RandomExtensions.GetRandom(0, _chain.Count - 1));
    }

    private void DealDamage()
    {
        for (var i = 0; i < _lasers.Count; i++)
        {
            // A slot beyond a shorter chain keeps its earlier enemy, which may be the main target
            // by now.
            if (_targets[i] is not { } target || target == _enemy || !target.IsLiving() || !_lasers[i].IsActive)
                continue;
            // Comes before the damage, so that a target killed by this very hit already carries
            // its explosion.
            Get<ExplosionToEnemyBuff>()?.ApplyBuff(target);
            // Worked out anew for each hit, as _hit is shared; DamagePercent is a plain factor, so
            // 0.5 of a power of 10 gives 5.
            _hit.Damage = Weapon.CurrentAttackPower * data.DamagePercent;
            target.TakeDamage(_hit);
        }
    }
}
