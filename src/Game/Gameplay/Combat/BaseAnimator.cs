namespace Zorvel.Gameplay.Combat;

/// <summary>Tells an animator, in the game's words, what a thing does, and hears from its clips when a shot leaves.</summary>
public abstract class BaseAnimator : Component
{
    protected static readonly int WalkSpeedID = Animator.Id("walkSpeed");
    protected static readonly int VertVelocityID = Animator.Id("velocityY");
    protected static readonly int IndividualMultiplierID = Animator.Id("individMultiplier");
    protected static readonly int StunnedMultiplierID = Animator.Id("stunMultiplier");
    protected static readonly int DeactivateID = Animator.Id("deactivate");
    protected static readonly int StartGameID = Animator.Id("startGame");
    protected static readonly int AttackID = Animator.Id("attack");
    protected static readonly int BoosterID = Animator.Id("booster");
    protected static readonly int DamageID = Animator.Id("damage");
    protected static readonly int CheerID = Animator.Id("cheer");
    protected static readonly int DeathID = Animator.Id("death");
    protected static readonly int DeathRandomizerID = Animator.Id("deathRandomizer");
    protected static readonly int AddBlockID = Animator.Id("addBlock");
    protected static readonly int RemoveMenuBlockID = Animator.Id("removeMenuBlock");
    protected static readonly int RemoveGameBlockID = Animator.Id("removeGameBlock");
    protected static readonly int JumpIntoPortalID = Animator.Id("jumpIntoPortal");
    protected static readonly int JumpFromPortalID = Animator.Id("jumpFromPortal");

    private Animator? _animator;

    /// <summary>Raised by the moment of the attack clip at which the weapon fires.</summary>
    public event Action? OnAttackEventCalled;

    /// <summary>The one beside it, unless it was given another.</summary>
    public Animator Anim => _animator ??= Node.Need<Animator>();

    public void SetAnimator(Animator animator) => _animator = animator;

    public void SetAttackBoolean(bool state) => Anim.SetBool(AttackID, state);

    public void SetBoosterTrigger() => Anim.SetTrigger(BoosterID);

    /// <summary>Called by the attack clip.</summary>
    public void AttackEvent() => OnAttackEventCalled?.Invoke();

    /// <summary>Sets a trigger whose effect is seen in this frame.</summary>
    protected void TriggerNow(int parameter)
    {
        Anim.SetTrigger(parameter);
        Anim.Evaluate(0);
    }
}
