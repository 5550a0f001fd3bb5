using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Tests.Gameplay;

public sealed class HealthTests : IDisposable
{
    private readonly World _world = new();
    private readonly QuietAudio _audio = new();
    private readonly Victim _victim;
    private readonly List<DamageData> _told = [];

    public HealthTests()
    {
        _world.Container.BindInstance(_audio);
        _world.Container.BindInstance(new NoEffects());
        _victim = _world.Container.Spawn<Victim>(Victim.Template, position: new Vector2(10, 0));
        _victim.InitHealth(30);
        _victim.DamageComponent.OnDamageTaken += _told.Add;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Whoever_stops_listening_at_the_death_still_hears_of_the_deadly_hit()
    {
        _victim.OnDied += () => _victim.DamageComponent.OnDamageTaken -= _told.Add;
        _victim.ForceKill();
        Assert.Single(_told);
    }

    [Fact]
    public void A_deadly_hit_kills_once_and_later_ones_are_ignored()
    {
        var hit = new WeaponDamageData(WeaponType.Saw, DamageType.AOE) { Damage = 50 };
        _victim.TakeDamage(hit);
        _victim.TakeDamage(hit);

        Assert.Equal((0, false, 1), (_victim.HealthComponent.Health.Value, _victim.HealthComponent.IsAlive.Value, _victim.Deaths));
        Assert.Equal([50], _told.Select(told => told.Damage));
        Assert.Equal([nameof(SoundType.AdditionalCreatureDeath)], _audio.Played);

        _victim.HealthComponent.Heal(20);
        Assert.False(_victim.HealthComponent.IsAlive);
    }

    [Fact]
    public void The_deadly_hit_is_remembered_when_the_weapon_has_gone_on_to_others()
    {
        var hit = new WeaponDamageData(WeaponType.Saw, DamageType.AOE) { Damage = 50, IsCritical = true };
        _victim.TakeDamage(hit);
        (hit.Damage, hit.IsCritical) = (7, false);

        var remembered = Assert.IsType<WeaponDamageData>(_victim.DeathbedDamageData);
        Assert.Equal((50, true, WeaponType.Saw), (remembered.Damage, remembered.IsCritical, remembered.WeaponType));
    }

    [Fact]
    public void A_corpse_that_is_taken_away_leaves_the_cries_of_others_alone()
    {
        _victim.DeathSoundType = SoundType.CreaturesDeath;
        _victim.ForceKill();
        _victim.Node.Destroy();
        Play(0.1f);

        Assert.Contains(nameof(SoundType.CreaturesDeath), _audio.Played);
        Assert.Empty(_audio.Stopped);
    }

    [Fact]
    public void Plain_hits_are_told_as_taken_with_a_place_on_the_victim()
    {
        _victim.TakeDamage(new DamageData(10, DamageType.DirectHit));
        _victim.ForceKill();

        Assert.Equal([10, 20], _told.Select(told => told.Damage));
        Assert.InRange(_told[0].DamagePosition.X, 9.75f, 10.25f);
        Assert.True(_victim.DeathbedDamageData!.IsForcedKill);
    }

    [Fact]
    public void A_record_that_hits_several_gets_a_place_on_each()
    {
        var (hit, places) = (new BoosterDamageData(10, BoosterType.ShockerBooster, null), new List<float>());
        var other = _world.Container.Spawn<Victim>(Victim.Template, position: new Vector2(20, 0));
        other.InitHealth(30);
        _victim.DamageComponent.OnDamageTaken += told => places.Add(told.DamagePosition.X);
        other.DamageComponent.OnDamageTaken += told => places.Add(told.DamagePosition.X);
        _victim.TakeDamage(hit);
        other.TakeDamage(hit);

        Assert.Equal([10, 20], places.Select(static place => Math.Round(place)));
    }

    [Fact]
    public void The_first_time_that_runs_out_ends_invulnerability()
    {
        var handler = _victim.Get<InvulnerabilityHandler>()!;
        handler.StartInvulnerability(1);
        Play(0.5f);
        handler.StartInvulnerability(1);
        _victim.TakeDamage(new DamageData(1, DamageType.None));
        Play(0.6f);
        _victim.TakeDamage(new DamageData(2, DamageType.None));
        Assert.Equal([2], _told.Select(told => told.Damage));

        handler.StartInvulnerability(999);
        handler.ResetInvulnerability();
        _victim.TakeDamage(new DamageData(3, DamageType.None));
        Assert.Equal([2, 3], _told.Select(told => told.Damage));
    }

    [Fact]
    public void The_view_follows_a_health_once_however_often_that_is_set()
    {
        var fill = new Node("Fill");
        var bar = new HealthBarView { MainColor = fill };
        _world.Scenes.Put(new Node("Bar") { bar, fill });
        _victim.HealthView.HealthBar = bar;
        _victim.InitHealth(100);
        _victim.InitHealth(100);
        Assert.False(bar.Node.ActiveSelf);

        var changes = 0;
        bar.OnHealthChanged += _ => changes++;
        _victim.TakeDamage(new DamageData(40, DamageType.None));

        Assert.Equal(1, changes);
        Assert.True(bar.Node.ActiveSelf);
        Assert.Equal(0.6f, fill.LocalScale.X, 3);
    }

    [Fact]
    public void Fire_hurts_at_once_and_in_its_rhythm_and_new_fire_makes_it_last()
    {
        var data = new FlameThrowerBurningData(Damage: 2, Duration: 1.1f, TimeBetweenDamage: 0.5f);
        _victim.InitHealth(1000);
        var fire = _victim.Node.Add<TakeDamageByTimeComponent>();
        fire.Initialize(data, 10, BuffType.burningEffect);
        fire.StartDealDamage();
        Play(0.75f);
        Assert.Equal(960, _victim.HealthComponent.Health.Value);

        fire.Initialize(data, 20, BuffType.burningEffect);
        Play(2);
        Assert.Equal(880, _victim.HealthComponent.Health.Value);
        Assert.True(fire.IsGone);
    }

    private void Play(float seconds)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            _world.Frame();
    }
}
