using System.Numerics;
using Zorvel.Config;
using Zorvel.Content.Showcases;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Boosters;

/// <summary>The tower of the home screen, which neither rolls nor fires, lets off its boosters at targets that stand still.</summary>
public sealed class BoosterRangeTests : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly List<RangeTarget> _targets = [];

    public BoosterRangeTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
    }

    private IBoosterService Boosters => _game.Get<IBoosterService>();

    private BlockWeapon Weapon => _game.Level.Tower.Blocks.List[0].CurrentWeapon!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(WeaponType.Saw, 6, 1, 1)]
    [InlineData(WeaponType.Boomerang, 6, 1, 2)]
    [InlineData(WeaponType.Shocker, 6, 1, 1)]
    [InlineData(WeaponType.FlameThrower, 8, 20, 94)]
    [InlineData(WeaponType.CryoFlame, 8, 20, 94)]
    [InlineData(WeaponType.Laser, 8, 20, 94)]
    [InlineData(WeaponType.MachineGun, 6, 5, 31)]
    [InlineData(WeaponType.Rocket, 6, 2, 8)]
    public void A_booster_hits_with_the_attack_of_the_evolution_times_its_factor_and_its_buff(WeaponType kind, float distance, int least, int most)
    {
        Open([kind], distance, 20);
        var damage = BaseAttack(kind) * Factor(kind) * 2;
        Boosters.AddDamageModifier(kind.ToBoosterID(), new BoosterDamageMultiplier(5));
        Boosters.AddDamageModifier(kind.ToBoosterID(), new BoosterDamageMultiplier(2));
        var attack = Weapon.CurrentAttackPower;

        Fire(kind.ToBoosterID(), 4);

        var hits = Hits(0);
        Assert.InRange(hits.Count, least, most);
        Assert.All(hits, hit => Assert.Equal((kind.ToBoosterID(), Weapon.WeaponData), (hit.BoosterType, hit.WeaponData)));
        Assert.All(hits, hit => Assert.Contains(hit.Damage, new[] { damage, damage * Weapon.WeaponStats.CritDamageScale.Value }));
        Assert.Empty(Hits(1));
        Assert.Equal(attack, Weapon.CurrentAttackPower);
        Assert.Empty(_game.All<BoosterProjectile>());
    }

    /// <summary>In three seconds a jet ticks every 0.032 s, and the gun fires at every fifth step.</summary>
    [Theory]
    [InlineData(WeaponType.FlameThrower, 93)]
    [InlineData(WeaponType.CryoFlame, 93)]
    [InlineData(WeaponType.Laser, 93)]
    [InlineData(WeaponType.MachineGun, 30)]
    [InlineData(WeaponType.Rocket, 8)]
    [InlineData(WeaponType.Boomerang, 2)]
    public void A_giant_who_fills_the_road_takes_every_hit_of_a_booster(WeaponType kind, int hits)
    {
        Open([kind], 6);
        var giant = (BoxCollider)_targets[0].DamageColliderComponent.DamageCollider!;
        giant.Size = new Vector2(10, 8);

        Fire(kind.ToBoosterID(), 5);

        Assert.Equal(hits, Hits(0).Count);
    }

    [Fact]
    public void A_saw_hits_three_enemies_and_then_the_nest_once_each_and_so_does_the_extra_one_with_the_buffs()
    {
        Open([WeaponType.Saw], 2, 3, 4, 8);
        var nest = _game.Level.EnemyTowers[0];
        nest.Activate(_game.Level.Tower.Node.Position.X + 5);
        nest.InitHealth(1e6f);
        List<float> nestHits = [];
        nest.DamageComponent.OnDamageTaken += hit => nestHits.Add(hit.Damage);
        List<Healthable> buffed = [];
        var saw = (SawBoosterComponent)Weapon.BoosterComponent;
        saw.AttachBuff(1, _ => Assert.Fail("It was replaced."));
        saw.AttachBuff(1, buffed.Add);
        saw.ReplaceMechanism(new DoubleSawBoosterMechanism(saw.MechanismData, 2, 0.5f));

        Fire(BoosterType.SawBoost, 3);

        var damage = BaseAttack(WeaponType.Saw) * Factor(WeaponType.Saw);
        Assert.All([0, 1, 2], target => Assert.Equal([damage, damage / 2], Hits(target).Select(hit => hit.Damage)));
        Assert.Equal([damage, damage / 2], nestHits);
        Assert.Empty(Hits(3));
        Assert.Equal(8, buffed.Count);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    public void The_worn_grenade_lands_before_a_tower_of_any_height_and_hits_twice_in_its_middle(int blocks)
    {
        Open([.. Enumerable.Repeat(WeaponType.Saw, blocks)], 2, 3, 4, 5, 6, 9);
        var equipment = _game.Get<PlayerStuffService>();
        equipment.SetStuffLevel(PlayerStuffType.Booster, 5);

        Fire(BoosterType.Grenade, 1);
        Assert.All(_targets, target => Assert.Empty(target.Hits));
        _game.Play(1);

        Assert.Equal((1, 2, 0), (Hits(0).Count, Hits(2).Count, Hits(5).Count));
        Assert.All(Hits(2), hit => Assert.Equal(equipment.GetStuffEffect(PlayerStuffType.Booster), hit.Damage));
    }

    [Fact]
    public void A_plasma_shell_hits_on_its_way_bursts_once_and_leaves_acid_and_bubbles()
    {
        Open([WeaponType.PlasmaGun], 3, 4, 5, 6, 7);
        var attack = BaseAttack(WeaponType.PlasmaGun);
        var (stuns, slows) = (0, 0);
        var gun = (PlasmaGunBoosterComponent)Weapon.BoosterComponent;
        gun.AttachBuff(BuffIdentifiers.PlasmaGunStunBuffIdentifier, _ => stuns++);
        gun.AttachBuff(BuffIdentifiers.PlasmaGunSlowBuffIdentifier, _ => slows++);

        Fire(BoosterType.PlasmaGunBooster, 5);

        var (heavy, acid) = (attack * Factor(WeaponType.PlasmaGun), MathF.Ceiling(attack * gun.AcidDamageModifier));
        Assert.Equal(2, CountsOf(heavy).Max());
        Assert.InRange(CountsOf(acid).Max(), 92, 95);
        Assert.InRange(CountsOf(attack * gun.FlyBubbleDamageModifier).Sum(), 1, 7);
        Assert.Equal((CountsOf(heavy).Sum(), CountsOf(acid).Sum()), (stuns, slows));

        IEnumerable<int> CountsOf(float damage) => _targets.Select(target => target.Hits.Count(hit => hit is BoosterDamageData && hit.Damage == damage));
    }

    [Fact]
    public void Any_number_of_plasma_shells_is_spread_evenly()
    {
        Open([WeaponType.PlasmaGun]);
        var data = ((PlasmaGunBoosterComponent)Weapon.BoosterComponent).MechanismData;

        foreach (var angles in new int[][] { [], [0], [-30, 30], [-30, 0, 30], [-30, -15, 0, 15, 30] })
        {
            var before = _game.All<BoosterProjectile>();
            new MultiplePlasmaGunBoosterMechanism(data, angles.Length).Play(new BoosterPower(1));

            Assert.Equal(angles, _game.All<BoosterProjectile>().Except(before)
                .Select(shell => (int)MathF.Round(Angles.Between(data.SpawnBoosterPoint.Rotation, shell.Node.Rotation))));
        }
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void Plasma_guns_fire_one_after_the_other_but_not_after_the_battle(bool battleEnds, int shots)
    {
        Open([WeaponType.PlasmaGun, WeaponType.PlasmaGun, WeaponType.PlasmaGun]);
        List<double> starts = [];
        _game.Level.Tower.Blocks.List.ForEach(block => block.CurrentWeapon!.BoosterComponent.BoosterStarted += () => starts.Add(_game.World.Clock.Time));

        var run = Fire(BoosterType.PlasmaGunBooster, 0.5f);
        if (battleEnds)
        {
            Boosters.Cleanup();
            _game.Level.Tower.Blocks.OnGameFinished();
        }
        _game.Play(3);

        Assert.Equal((shots, true), (starts.Count, run.IsCompletedSuccessfully));
        Assert.All(starts.Zip(starts.Skip(1)), pair => Assert.Equal(Weapon.BoosterComponent.ReturnTime + 0.1, pair.Second - pair.First, 0.05));
    }

    private void Open(WeaponType[] weapons, params float[] distances)
    {
        _game.Arm(weapons);
        var template = new Template("Target", () => RangeTarget.Build(_game.World, "plain"));
        foreach (var distance in distances)
        {
            var place = new Vector2(_game.Level.Tower.Node.Position.X + distance, WorldConstants.Road2PosY);
            _targets.Add(_game.Get<Container>().Spawn<RangeTarget>(template, null, place));
        }
        _game.Play(1);
    }

    private Task Fire(BoosterType booster, float seconds)
    {
        var run = Boosters.ActivateBooster(booster);
        for (var frames = (int)(seconds / Clock.FrameLength); frames > 0; frames--)
        {
            _game.Level.Tower.Blocks.List.ForEach(block => block.CurrentWeapon!.UpdateAvailableTargets([]));
            _game.World.Frame();
        }
        return run;
    }

    private List<BoosterDamageData> Hits(int target) => [.. _targets[target].Hits.OfType<BoosterDamageData>()];

    private float BaseAttack(WeaponType kind) => _game.Get<WeaponConfigService>().GetWeaponLevelUpgradeConfig(kind, 0).StartAttackPower;

    private float Factor(WeaponType kind) => _game.Get<WeaponConfigService>().GetWeaponBoosterData(kind).BoosterCoef;
}
