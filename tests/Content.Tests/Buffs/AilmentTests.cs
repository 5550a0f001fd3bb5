using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Tests.Buffs;

public sealed class AilmentTests : IDisposable
{
    private readonly BuffBattle _battle = new();
    private readonly SimpleEnemy _enemy;

    public AilmentTests()
    {
        _enemy = _battle.Spawn(distance: 7);
        Play(0.3f);
    }

    private StunMechanism Stun => field ??= _battle.Container.Create<StunMechanism>();

    private Body Body => _enemy.Mover.Body;

    private int Stars => _enemy.Node.GetAllInChildren<EffectPlayer>().Count;

    private bool HasIce => _enemy.Node.Find("TotalFreezeEffect") != null;

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_stun_holds_until_the_first_timer_ends_and_leaves_no_drag()
    {
        Body.Drag = 1;
        Stun.ApplyStun(_enemy, 2);
        Assert.Equal(Body.Mass * 0.1f, Body.Drag);
        AssertStands(1);

        Stun.ApplyStun(_enemy, 2);
        Assert.Equal(1, Stars);
        AssertStands(0.9f);

        Play(0.2f);
        Assert.Equal((0, 0), (Stars, Body.Drag));
        AssertWalks();
    }

    [Theory]
    [InlineData(Freeze.Rotation)]
    [InlineData(Freeze.Rotation | Freeze.Y)]
    [InlineData(Freeze.Rotation | Freeze.X)]
    public void Ice_gives_back_speed_constraints_and_animation(Freeze constraints)
    {
        Body.Freeze = constraints;
        new SlowMechanism(0.7f, EffectName.EnemyChill).ApplySlow(_enemy);
        var speed = _enemy.Mover.SpeedLimit.Value;

        FreezeFor(1);
        _enemy.Mover.KnockBack(500);
        AssertStands(0.9f);
        Assert.Equal((true, 0, false), (HasIce, _enemy.EnemyAnimator.Anim.Speed, CryoFlameTotalFreezeComponent.CanFreeze(_enemy)));

        Play(0.2f);
        Assert.Equal((false, 1, true), (HasIce, _enemy.EnemyAnimator.Anim.Speed, CryoFlameTotalFreezeComponent.CanFreeze(_enemy)));
        Assert.Equal((speed, constraints), (_enemy.Mover.SpeedLimit.Value, Body.Freeze));
        Body.Freeze = Freeze.Rotation;
        AssertWalks();

        _enemy.ForceKill();
        Assert.DoesNotContain(Effects(), name => name.Contains("FrozenEnemyCrush"));
    }

    [Theory]
    [InlineData(0.5f, 2)]
    [InlineData(2, 0.5f)]
    public void Neither_the_end_of_a_stun_nor_a_thaw_frees_whom_the_other_still_holds(float stun, float ice)
    {
        Stun.ApplyStun(_enemy, stun);
        FreezeFor(ice);

        AssertStands(1.5f);
        Play(0.6f);
        AssertWalks();
    }

    [Fact]
    public void Dying_stunned_and_frozen_leaves_nothing_behind()
    {
        Stun.ApplyStun(_enemy, 60);
        FreezeFor(60);
        Play(0.5f);

        _enemy.ForceKill();
        Play(0.05f);
        Assert.Equal((0, false, 1), (Stars, HasIce, _enemy.EnemyAnimator.Anim.Speed));
        Assert.Contains(Effects(), name => name.Contains("FrozenEnemyCrush"));

        Play(4);
        Assert.True(_enemy.IsGone);
        Assert.DoesNotContain(Effects(), name => name.Contains("BuffEffects"));
    }

    [Fact]
    public void The_tower_smashes_ice_that_it_touches()
    {
        Play(4);
        Assert.True(_enemy.EnemyAttacker.InAttackNow);
        Body.Freeze = Freeze.Rotation;

        FreezeFor(60);
        Play(2);

        Assert.True(_enemy.DeathbedDamageData?.IsForcedKill);
    }

    private IEnumerable<string> Effects() =>
        _battle.Game.All<EffectPlayer>().Select(effect => effect.Node.Parent!.Name);

    private void FreezeFor(float seconds) => CryoFlameTotalFreezeComponent.Freeze(_enemy, seconds, _battle.Container);

    private void AssertStands(float seconds)
    {
        var place = _enemy.Node.Position.X;
        Play(seconds);
        Assert.Equal(place, _enemy.Node.Position.X, 0.02f);
        Assert.False(_enemy.EnemyAttacker.CanAttack);
    }

    private void AssertWalks()
    {
        var place = _enemy.Node.Position.X;
        Play(0.7f);
        Assert.True(_enemy.Node.Position.X < place - 0.5f);
        Assert.True(_enemy.EnemyAttacker.CanAttack);
        Assert.True(_enemy.EnemyAnimator.Anim.GetFloat(Animator.Id("individMultiplier")) > 0);
    }

    private void Play(float seconds) => _battle.Game.Play(seconds);
}
