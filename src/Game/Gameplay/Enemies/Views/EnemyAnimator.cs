/*
 * Turns an enemy's state into animator parameters, and moments in its clips back into calls. Init
 * comes before the other calls, since it hands over the animator that they write to; from then on
 * movement, stun and triggers feed it until Death silences the living layers and starts a death
 * clip. The other two components work the opposite way: clips call AttackCues, which raises events
 * for its subscribers, and PlaySoundForAnimationEvent, which plays its sound at its own node.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Shows what an enemy does.</summary>
public sealed class EnemyAnimator : BaseAnimator
{
    private const float SlowestPace = 0.9f;
    private const float FastestPace = 1.3f;

    private static readonly string[] LayersOfTheLiving = ["legs", "climb", "base", "life", "stop hand", "wince"];

    private int _flyHeadProbability;
    private bool _isDead;
    private bool _legsDontDependOnVelocity;
    private float _individualMultiplier = 1;
    private float _stunMultiplier = 1;

    public void Init(
        Animator animator, int flyHeadProbability, bool legsDontDependOnVelocity, bool animatorSpeedDontRandomize)
    {
        _individualMultiplier = animatorSpeedDontRandomize ? 1 : RandomExtensions.GetRandom(SlowestPace, FastestPace);
        SetAnimator(animator);
        SetStun(false);
        _isDead = false;
        // Kept at 1 or more, because Death uses it as the upper bound of a draw that starts at 0.
        _flyHeadProbability = Math.Max(flyHeadProbability, 1);
        _legsDontDependOnVelocity = legsDontDependOnVelocity;
        // SetMove returns early for such legs, so these two values stay as set here.
        if (legsDontDependOnVelocity)
        {
            SetWalkSpeed(1);
            SetVerticalMove(1);
        }
        Anim.Evaluate(0);
    }

    public void SetMove(Vector2 velocity)
    {
        if (_isDead || _legsDontDependOnVelocity)
            return;
        // Walking left counts as forward: a velocity of -2 on X gives a walk speed of 2.
        SetWalkSpeed(-velocity.X);
        SetVerticalMove(velocity.Y);
    }

    public void SetWalkSpeed(float speed) => Anim.SetFloat(WalkSpeedID, speed);

    public void SetVerticalMove(float speed) => Anim.SetFloat(VertVelocityID, speed);

    public void SetStun(bool isStunned)
    {
        // Stun is a factor on the enemy's own pace: at a pace of 1.2 the animator gets 0 while
        // stunned and 1.2 again afterwards.
        _stunMultiplier = isStunned ? 0 : 1;
        Anim.SetFloat(StunnedMultiplierID, _stunMultiplier);
        SetIndividualMultiplier();
    }

    public void SetIndividualMultiplier() => Anim.SetFloat(IndividualMultiplierID, GetSpeedMultiplier() * _stunMultiplier);

    /// <summary>The enemy's own pace.</summary>
    public float GetSpeedMultiplier() => _individualMultiplier;

    /// <summary>It winces.</summary>
    public void GetDamage() => Anim.SetTrigger(DamageID);

    /// <summary>For as long as it lives.</summary>
    public void Cheer() => Anim.SetTrigger(CheerID);

    public void Death()
    {
        // Has to run before _isDead is set, since SetMove ignores calls for the dead and the legs
        // would keep their last speed.
        SetMove(Vector2.Zero);
        _isDead = true;
        foreach (var layer in LayersOfTheLiving)
            Anim.SetLayerWeight(layer, 0);
        Anim.SetInteger(DeathRandomizerID, RandomExtensions.GetRandom(0, _flyHeadProbability));
        TriggerNow(DeathID);
    }
}

/// <summary>Tells what arms an enemy the moments of its attack; the clips call it.</summary>
public sealed class AttackCues : Component
{
    /// <summary>It begins to wind up.</summary>
    public event Action? Aimed;

    /// <summary>The blow lands, or the shot leaves.</summary>
    public event Action? Struck;

    public event Action? Recovered;

    public void Aim() => Aimed?.Invoke();

    public void Strike() => Struck?.Invoke();

    public void Recover() => Recovered?.Invoke();
}

/// <summary>Lets a clip be heard.</summary>
public sealed class PlaySoundForAnimationEvent : Component
{
    [Inject] private readonly IAudioService _audioService = null!;

    public required SoundType SoundTypeToPlay { get; init; }

    /// <summary>Called by the clip.</summary>
    public void PlaySound() => _audioService.PlaySound(SoundTypeToPlay, at: Node);
}
