using System.Numerics;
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
