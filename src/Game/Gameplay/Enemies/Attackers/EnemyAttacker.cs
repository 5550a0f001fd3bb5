using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Decides what an enemy hits, and hits it.</summary>
public abstract class EnemyAttacker : Component
{
    private readonly List<Collider> _contactResults = [];

    [Inject] private readonly IAudioService _audioService = null!;

    /// <summary>Taken away by stuns and freezes.</summary>
    public bool CanAttack { get; set; } = true;

    /// <summary>The physics layers of its victims.</summary>
    public LayerMask TargetLayers { get; protected set; } = LayerMask.Of(PlayerLayers.PlayerTower);

    /// <summary>The last check touched a target.</summary>
    public bool InAttackNow { get; set; }

    /// <summary>It stays for good where it first hits something.</summary>
    public bool IsTotalStoppable { get; set; }

    /// <summary>The strength of its shots; what it hits itself keeps the strength it was made with.</summary>
    public float AttackPower { get; private set; }

    public bool IsPlayerDead { get; private set; }

    /// <summary>What each hit of its own deals.</summary>
    public DamageData DamageData { get; private set; } = new EnemyDamageData(0);

    public ContactFilter ContactFilter => new(TargetLayers);

    public SimpleEnemy Enemy => field ??= Node.Need<SimpleEnemy>();

    /// <summary>Where its enemy is drawn.</summary>
    public int SortingOrder => Get<SortingGroupComponent>()?.SortingOrder ?? 0;

    /// <summary>It has stopped for good.</summary>
    protected bool FirstAttack { get; private set; }

    protected AttackDescription Description { get; private set; } = null!;

    protected BaseAttackAreaComponent? Area => Description.AttackAreaComponent;

    protected SoundType SoundType { get; private set; }

    protected IAudioService AudioService => _audioService;

    /// <summary>Brings other enemies into the level: kind, place and skin.</summary>
    protected ManualSpawn? ManuallySpawnEnemyCallback { get; private set; }

    /// <summary>The place in the level's list of the kind that it brings.</summary>
    protected int SpawnEnemyIndex { get; private set; }

    /// <summary>The skin of those that it brings.</summary>
    protected int CurrentSkinIndex { get; private set; }

    public virtual void Init(float attackPower, AttackDescription description)
    {
        DamageData = new EnemyDamageData(attackPower);
        Description = description;
        AttackPower = attackPower;
        SoundType = description.SoundType;
        Area?.Init();
        description.AdditiveAttackComponent?.Init(attackPower);
    }

    /// <summary>One check in the steady rhythm of all enemies.</summary>
    public abstract void Attack(IReadOnlyList<Healthable> allEnemies);

    public virtual void ResetAttack()
    {
        IsPlayerDead = true;
        InAttackNow = false;
    }

    public void OverrideAttackPower(float newAttackPower) => AttackPower = newAttackPower;

    public void SetCallbackForEnemiesSpawner(ManualSpawn manuallySpawnEnemyCallback, int spawnEnemyIndex, SkinRandomizer skinRandomizer)
    {
        ManuallySpawnEnemyCallback = manuallySpawnEnemyCallback;
        SpawnEnemyIndex = spawnEnemyIndex;
        CurrentSkinIndex = skinRandomizer.CurrentSkinIndex;
    }

    public void AttackAreaSetActive(bool isActive) => Area?.Node.SetActive(isActive);

    /// <summary>All that lies in the attack area now; nothing while that is switched off.</summary>
    protected virtual IReadOnlyList<Collider> GetContacts()
    {
        _contactResults.Clear();
        if (Area is { Node.IsActive: true } area)
        {
            var box = area.GetArea;
            World.Physics.OverlapBox(box.Center, box.Size, area.GetAngle, ContactFilter, _contactResults);
        }
        return _contactResults;
    }

    /// <summary>Hits the targets among the contacts; false if there were none.</summary>
    protected bool HitAll(IReadOnlyList<Collider> contacts)
    {
        var isHit = false;
        for (var i = 0; i < contacts.Count; i++)
        {
            if (GameplayTools.GetHealthableByCollider(contacts[i]) is not { } target)
                continue;
            isHit = true;
            Hit(target);
        }
        return isHit;
    }

    protected virtual void Hit(Healthable target) => target.TakeDamage(DamageData);

    protected void PlaySound() => AudioService.PlaySound(SoundType, at: Node);

    protected void StayForGood(Freeze freeze = Freeze.All)
    {
        FirstAttack = true;
        Enemy.Mover.Body.Freeze |= freeze;
        Enemy.Mover.IsStopper = true;
    }

    /// <summary>Dies of its own blast.</summary>
    protected void Explode()
    {
        World.Events.Add(Node.Name, "explodes");
        Enemy.ForceKill();
        Description.AdditiveAttackComponent?.Node.SetActive(true);
    }
}

/// <summary>What a look says about its attack; each attacker reads what it needs.</summary>
public sealed class AttackDescription : Component
{
    /// <summary>Heard at every hit that its victim survives.</summary>
    public SoundType SoundType { get; init; }

    /// <summary>Where the enemy finds its targets.</summary>
    public BaseAttackAreaComponent? AttackAreaComponent { get; init; }

    public EnemyLaserAttackComponent? LaserAttackComponent { get; init; }

    public EnemyDistanceAttackComponent? DistanceAttackComponent { get; init; }

    /// <summary>Stands on a sleeping node, which wakes when the enemy blows up.</summary>
    public EnemyExplosionAttackComponent? AdditiveAttackComponent { get; init; }

    public EnemyDistanceMedusaAttackComponent? MedusaAttackComponent { get; init; }

    public HangRope? HangRope { get; init; }
}
