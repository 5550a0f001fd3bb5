using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Drives an enemy by pushing its body; the physics does the rest.</summary>
public abstract class EnemyMover : Component
{
    /// <summary>Enemies come from the right.</summary>
    protected const float Dir = -1;

    protected const float ForceStat = 10;

    /// <summary>What buffs and freezes change.</summary>
    public Stat<float> SpeedLimit { get; private set; } = new(0);

    /// <summary>Switched off by something that holds the enemy where it is.</summary>
    public bool IsStopper { get; set; }

    /// <summary>Switched off by a stun or a freeze.</summary>
    public bool IsStunned { get; set; }

    /// <summary>Whom the enemy has chosen.</summary>
    public Healthable? Player { get; private set; }

    /// <summary>Nobody was left to attack.</summary>
    public bool IsPlayerDead { get; private set; }

    public Body Body => field ??= Node.Need<Body>();

    /// <summary>The speed at which it aims now.</summary>
    protected virtual float Limit => SpeedLimit.Value;

    public virtual void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        SpeedLimit = new Stat<float>(limitSpeed);
        Get<ClimbComponent>()?.Init(mainCollider);
    }

    /// <summary>Goes on where another leaves off: slowed, frozen or stunned as that one is.</summary>
    public void TakeOver(EnemyMover former, CapsuleCollider mainCollider)
    {
        Body.GravityScale = 1;
        Init(former.SpeedLimit.Value, mainCollider, false);
        (SpeedLimit, IsStunned) = (former.SpeedLimit, former.IsStunned);
    }

    /// <summary>Once a physics step, while nothing holds the enemy.</summary>
    public abstract void Move(bool isAttackNow);

    public abstract void Stop();

    /// <summary>Takes the last target, which is the hero as long as he lives, and keeps it while it exists.</summary>
    public void SetPlayer(IReadOnlyList<Healthable> enemies)
    {
        if (Exists(Player))
            return;
        if (enemies.Count > 0)
        {
            Player = enemies[^1];
        }
        else if (!IsPlayerDead)
        {
            IsPlayerDead = true;
            Get<FreezeYComponent>()?.Refreeze();
        }
    }

    public void OnDeath()
    {
        Stop();
        Body.IsSimulated = false;
    }

    /// <summary>The speed that its legs should show.</summary>
    public virtual Vector2 GetVelocityForAnimator() => IsStopper ? Vector2.Zero : Body.Velocity;

    /// <summary>Throws the enemy back to where it came from.</summary>
    public void KnockBack(float power) => Body.AddImpulse(new Vector2(power, 0));

    public void ClimbPossibility(bool state) => Get<ClimbComponent>()?.EffectorState(state);
}

/// <summary>Carries others of the same road up over the enemy, so that a crowd piles up.</summary>
public sealed class ClimbComponent : Component
{
    private const float BeltSize = 1.1f;

    private bool _isClimbNeed;

    public float DefaultEffectorSpeed { get; init; } = -10;

    /// <summary>How hard the surface grips.</summary>
    public float Grip { get; init; } = 0.4f;

    /// <summary>
    /// Lays a running belt round the enemy. What bumps into it meets the belt alone; hits still find the collider inside.
    /// </summary>
    public void Init(CapsuleCollider coll2D)
    {
        if (!_isClimbNeed)
            return;
        var belt = new CapsuleCollider
        {
            Size = coll2D.Size * BeltSize, Lies = coll2D.Lies, Offset = coll2D.Offset, Friction = Grip,
        };
        coll2D.IsTrigger = true;
        coll2D.Node.Add(belt);
        coll2D.Node.Add(new MovingSurface { Collider = belt, Speed = DefaultEffectorSpeed, Layers = LayerMask.Of(Node.Layer) });
    }

    public void EffectorState(bool state) => _isClimbNeed = state;
}

/// <summary>Keeps some enemies on the road, whoever climbs over them.</summary>
public sealed class FreezeYComponent : Component
{
    private Body? _body;
    private float _freezeProbability;

    public void SetProbability(float probability)
    {
        _freezeProbability = probability;
        _body = Get<Body>();
        if (_body != null && probability >= RandomExtensions.GetRandom(0f, 1f))
            _body.Freeze = Freeze.Y | Freeze.Rotation;
    }

    /// <summary>Lets it move again; a probability above 1 freezes for good.</summary>
    public void Refreeze()
    {
        if (_body != null && _freezeProbability <= 1)
            _body.Freeze = Freeze.Rotation;
    }
}

/// <summary>Keeps an enemy from moving sideways for a while after it appeared.</summary>
public sealed class StartXFreeze : Component
{
    public required float FreezeDuration { get; init; }

    protected override void OnStart()
    {
        if (Node.GetInParents<SimpleEnemy>() is { } enemy)
            StartRoutine(FreezeForAWhile(enemy.Mover.Body));
    }

    private IEnumerator<Pause> FreezeForAWhile(Body body)
    {
        body.Freeze = Freeze.X | Freeze.Rotation;
        yield return Pause.Seconds(FreezeDuration);
        body.Freeze = Freeze.Rotation;
    }
}
