using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Decides what an enemy hits, and hits it.</summary>
public abstract class EnemyAttacker : Component
{
    private readonly List<Collider> _contactResults = [];

    [Inject]
    private readonly IAudioService _audioService = null!;

    /// <summary>Taken away by stuns and freezes.</summary>
    public bool CanAttack { get; set; } = true;

    /// <summary>The physics layers of its victims.</summary>
    public LayerMask TargetLayers { get; init; } = LayerMask.Of(PlayerLayers.PlayerTower);

    /// <summary>The last check touched a target.</summary>
    public bool InAttackNow { get; set; }

    /// <summary>It stays for good where it first hits something.</summary>
    public bool IsTotalStoppable { get; set; }

    /// <summary>The strength of its shots; what it hits itself keeps the strength it was made with.</summary>
    public float AttackPower { get; private set; }

    public bool IsPlayerDead { get; private set; }

    protected DamageData DamageData { get; private set; } = new EnemyDamageData(0);

    protected AttackDescription Description { get; private set; } = null!;

    protected BaseAttackAreaComponent? Area => Description.AttackAreaComponent;

    protected SoundType SoundType => Description.SoundType;

    protected IAudioService AudioService => _audioService;

    /// <summary>Brings other enemies into the level: kind, place and skin.</summary>
    protected ManualSpawn? ManuallySpawnEnemyCallback { get; private set; }

    /// <summary>The skin of those that it brings.</summary>
    protected int CurrentSkinIndex { get; private set; }

    public virtual void Init(float attackPower, AttackDescription description)
    {
        DamageData = new EnemyDamageData(attackPower);
        Description = description;
        AttackPower = attackPower;
        Area?.Init();
    }

    /// <summary>One check in the steady rhythm of all enemies.</summary>
    public abstract void Attack(IReadOnlyList<Healthable> allEnemies);

    public virtual void ResetAttack()
    {
        IsPlayerDead = true;
        InAttackNow = false;
    }

    public void OverrideAttackPower(float newAttackPower) => AttackPower = newAttackPower;

    public void SetCallbackForEnemiesSpawner(ManualSpawn manuallySpawnEnemyCallback, SkinRandomizer skinRandomizer)
    {
        ManuallySpawnEnemyCallback = manuallySpawnEnemyCallback;
        CurrentSkinIndex = skinRandomizer.CurrentSkinIndex;
    }

    public void AttackAreaSetActive(bool isActive) => Area?.Node.SetActive(isActive);

    /// <summary>All that lies in the attack area now.</summary>
    protected virtual IReadOnlyList<Collider> GetContacts()
    {
        _contactResults.Clear();
        if (Area is { } area)
        {
            var box = area.GetArea;
            World.Physics.OverlapBox(box.Center, box.Size, area.GetAngle, new ContactFilter(TargetLayers), _contactResults);
        }
        return _contactResults;
    }
}
