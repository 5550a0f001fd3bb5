using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The look of an enemy, with all that the look decides.</summary>
public sealed class WarriorVariant : Component
{
    [Inject] private readonly IAudioService _audioService = null!;

    /// <summary>How strongly hits shake it.</summary>
    public float DmgScalePower { get; init; } = 0.6f;

    public float StartMass { get; init; } = 50;

    /// <summary>How far beyond the edge of the picture it comes into the level.</summary>
    public float StartOffsetOutsideScreen { get; init; } = 1;

    public float TimeToDestroyAfterDeath { get; init; } = 2;

    /// <summary>One death in so many, and one more, costs it its head.</summary>
    public int FlyHeadProbability { get; init; } = 20;

    /// <summary>Whether others climb over it.</summary>
    public bool ClimbPossibility { get; init; } = true;

    /// <summary>It stays where it first hits something.</summary>
    public bool IsTotalStoppable { get; init; }

    public bool IsSpawnerForOtherEnemies { get; init; }

    /// <summary>Its legs always go, as those of something that hangs or flies.</summary>
    public bool LegsDontDependOnVelocity { get; init; }

    public bool AnimatorSpeedDontRandomize { get; init; }

    /// <summary>How likely nothing lifts it off the road.</summary>
    public float FreezeYPositionProbability { get; init; } = 0.3f;

    public bool IsShadowNeed { get; init; } = true;

    /// <summary>All that is seen of it.</summary>
    public required Node Content { get; init; }

    public required Node HealthBarPos { get; init; }

    public required SkinRandomizer SkinRandomizer { get; init; }

    /// <summary>Gives the shadow another size than that of the collider.</summary>
    public SpriteView? OverridenShadow { get; init; }

    public SoundType DeathSound { get; init; }

    public SoundType AliveSound { get; init; }

    public SoundType SpawnSound { get; init; }

    public EffectName DeathEffect { get; init; } = EffectName.ZombieDiedParticle;

    public bool NeedToIgnoreForBoosterBomb { get; init; }

    public required AttackDescription AttackDescription { get; init; }

    /// <summary>Where it is hit.</summary>
    public required CapsuleCollider MainCollider { get; init; }

    public required Animator Animator { get; init; }

    public HealthableChangeMovementTypeComponent? HealthableChangeMovementTypeComponent { get; init; }

    /// <summary>A shield or the like, for kinds that may have one.</summary>
    public Healthable? LinkedHealthable { get; init; }

    protected override void OnStart() => _audioService.PlaySound(SpawnSound, at: Node);
}

/// <summary>Tells that others come out of the enemy when it dies, and where they land.</summary>
public sealed class SpawnOnDeathDescription : Component
{
    public required IReadOnlyList<SpawnPointDescription> SpawnPoints { get; init; }
}

/// <summary>How one child jumps out of a dead enemy.</summary>
public sealed record SpawnPointDescription(Node EndPosition, float JumpPower, float JumpDuration, Easing JumpCurve)
{
    private const float MostLeft = -20;
    private const float MostRight = 15;

    /// <summary>The child tumbles through the air and bumps into nobody before it lands.</summary>
    public void LetJump(SimpleEnemy child)
    {
        var (look, body) = (child.WarriorVariant, child.Mover.Body);
        look.MainCollider.Node.SetActive(false);
        child.Node.Jump(EndPosition.Position, JumpPower, 1, JumpDuration).Ease(JumpCurve).LinkedTo(look)
            .OnDone(() => look.MainCollider.Node.SetActive(true));
        child.Node.TweenRotation(RandomExtensions.GetRandom(MostLeft, MostRight), JumpDuration / 2).Ease(JumpCurve)
            .BackAndForth(2).LinkedTo(look)
            .OnStart(() => body.Freeze = Freeze.None)
            .OnDone(() =>
            {
                child.Node.Rotation = 0;
                body.Freeze = Freeze.Rotation;
            });
    }
}
