using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Tests.Bosses;

public sealed class BossTests
{
    public static TheoryData<string> Worlds => ["city", "farm", "forest", "beach", "works", "circus", "jungle", "marsh", "winter", "camp", "moon"];

    [Theory]
    [InlineData("city", 2.5f, 5, 2.96f)]
    [InlineData("farm", 2.5f, 5, 2.96f)]
    [InlineData("forest", 2.5f, 5, 2.96f)]
    [InlineData("beach", 5, 5, 0.88f + 0.51f + 4)]
    [InlineData("works", 2.5f, 5, 2.96f)]
    [InlineData("circus", 3, 5, 2.47f + 1.5f)]
    [InlineData("jungle", 9.6f, 5, 1.5f)]
    [InlineData("marsh", 5, 4.5f, 1.58f + 0.7f)]
    [InlineData("winter", 3, 5, 2.47f + 1.5f)]
    [InlineData("camp", 5, 5, 1.48f + 1.5f)]
    [InlineData("moon", 2.5f, 5, 2.96f)]
    public void He_comes_at_his_speed_to_his_distance_and_is_harmless_until_he_is_ready(string world, float speed, float distance, float readyAfter)
    {
        using var fight = new BossFight(world, blocks: 4);
        var start = fight.Distance;

        fight.Play(0.2f);
        Assert.Equal(speed, (start - fight.Distance) / 0.2f, speed * 0.1f);
        Assert.Equal(world == "jungle", fight.Boss.IsComing);

        Assert.Equal(readyAfter, 0.2f + fight.PlayUntil(() => fight.Boss.IsReady), 0.06f);
        Assert.InRange(fight.Distance, distance - 0.09f, distance + 0.001f);
        Assert.True(fight.Boss.IsComing);
        Assert.Empty(fight.Attacks);
    }

    [Theory]
    [InlineData("city", 4, "0:0 0:0")]
    [InlineData("farm", 4, "0:01 0:01")]
    [InlineData("forest", 4, "0:01 0:01")]
    [InlineData("beach", 4, "0:01 0:01")]
    [InlineData("works", 4, "0:0 0:0")]
    [InlineData("circus", 4, "0:01 0:01")]
    [InlineData("jungle", 4, "0:01 0:01")]
    [InlineData("moon", 4, "0:012 0:012")]
    [InlineData("marsh", 4, "0:3 0:3 1:012 0:3")]
    [InlineData("marsh", 2, "0:2 0:2 1:012")]
    [InlineData("marsh", 0, "2:0 2:0 1:0 2:0")]
    [InlineData("winter", 4, "2:23 1:1 0:01 2:23")]
    [InlineData("camp", 4, "0:01 1:01 0:01 1:01")]
    [InlineData("camp", 1, "2:01 0:01 0:01")]
    [InlineData("camp", 0, "2:0 2:0")]
    public void His_attacks_come_in_their_order_and_hurt_their_floors_only_while_the_blow_lands(string world, int blocks, string attacks)
    {
        using var fight = new BossFight(world, blocks);

        fight.PlayAttacks(attacks.Split(' ').Length);

        Assert.Equal(attacks, string.Join(' ', fight.Attacks));
        var blows = fight.Attacks.Where(attack => world != "camp" || attack.Number == 1);
        Assert.All(blows, blow => Assert.InRange(blow.Hits[^1].Time - blow.Hits[0].Time, 0.1f, world == "farm" ? 0.75f : 0.26f));
        Assert.Empty(fight.Complaints);
    }

    [Theory]
    [InlineData("works")]
    [InlineData("camp")]
    public void On_two_legs_his_feet_neither_slide_as_he_walks_nor_stir_as_he_strikes(string world)
    {
        using var fight = new BossFight(world, blocks: 4);
        var foot = fight.Boss.Node.Find("foot-front")!;
        float Height() => foot.Position.Y - fight.Boss.Node.Position.Y;
        var walked = new List<(float Foot, float Height, float Boss)>();
        while (!fight.Boss.IsComing)
        {
            fight.Play(Clock.FrameLength);
            walked.Add((foot.Position.X, Height(), fight.Boss.Node.Position.X));
        }
        var ground = walked.Min(static at => at.Height);
        var standing = walked.Zip(walked.Skip(1)).Where(step => step.First.Height < ground + 0.01f && step.Second.Height < ground + 0.01f).ToList();
        Assert.True(standing.Count > 10);
        Assert.True(
            MathF.Abs(standing.Sum(static step => step.Second.Foot - step.First.Foot)) < 0.2f * standing.Sum(static step => step.First.Boss - step.Second.Boss));

        fight.PlayUntil(() => fight.Attacks.Count > 0);
        fight.Play(0.25f);
        var place = foot.Position;
        fight.Play(0.6f);
        Assert.True(Vector2.Distance(place, foot.Position) < 0.02f);
        Assert.Equal(ground, Height(), 0.02f);
    }

    [Theory]
    [MemberData(nameof(Worlds))]
    public void He_reaches_a_hero_who_has_no_block_left_however_far_the_tower_has_rolled(string world)
    {
        using var fight = new BossFight(world, blocks: 0, towerX: 300);

        fight.PlayUntil(() => fight.Attacks.Exists(attack => attack.Hits.Count > 3));

        Assert.InRange(fight.Attacks.Count, 1, 2);
    }

    [Theory]
    [MemberData(nameof(Worlds))]
    public void A_saw_reaches_him_where_he_stands(string world)
    {
        using var fight = new BossFight(world, blocks: 1);
        var hits = new List<DamageData>();
        fight.Boss.DamageComponent.OnDamageTaken += hits.Add;
        fight.PlayUntil(() => fight.Boss.IsReady);

        fight.Shown.Fire();
        fight.Play(2);
        Assert.InRange(hits.Count(hit => hit is WeaponDamageData { WeaponType: WeaponType.Saw }), 58, 64);
    }

    [Theory]
    [MemberData(nameof(Worlds))]
    public void His_death_in_mid_blow_ends_all_harm_and_noise_and_most_smoke_then(string world)
    {
        using var fight = new BossFight(world, blocks: 1);
        fight.PlayUntil(() => fight.Attacks is [_, _, ..] and [.., { Hits.Count: 1 or 2 }]);
        Assert.NotEqual(0, fight.World.Audio.Mixer.VoiceCount);
        fight.Boss.ForceKill();
        var attacks = fight.Attacks.Count;
        fight.Play(0.3f);
        Assert.Equal(world is not ("circus" or "winter" or "camp"), fight.Boss.DeadSmokeEffect?.IsActive ?? false);
        var harm = fight.Attacks[^1].Hits.Count;
        fight.Play(5);
        Assert.Equal((attacks, harm), (fight.Attacks.Count, fight.Attacks[^1].Hits.Count));
        Assert.Equal(0, fight.World.Audio.Mixer.VoiceCount);
        Assert.Empty(fight.Complaints);
    }

    [Fact]
    public void The_hero_on_a_tall_tower_aims_down_at_him_and_below_three_tenths_he_smokes()
    {
        using var fight = new BossFight("city", blocks: 5);
        fight.PlayUntil(() => fight.Boss.IsReady);

        fight.Shown.Hit(0.69f);
        Assert.False(fight.Boss.SmokeEffect!.IsActive);
        fight.Shown.Fire();
        fight.Play(1.5f);

        Assert.InRange(Angles.Between(0, fight.Tower.Player.PlayerWeapon.WeaponTransform.Rotation), -70, -25);
        Assert.True(fight.Boss.SmokeEffect.IsActive);
    }

    [Fact]
    public void Blows_grow_against_the_hero_only_and_bullets_against_all()
    {
        using var crab = new BossFight("beach", blocks: 1);
        using var general = new BossFight("camp", blocks: 4);

        crab.PlayAttacks(1);
        general.PlayAttacks(1);

        var (claw, gun) = (crab.Boss.Config, general.Boss.Config);
        Assert.All(crab.Attacks[0].Hits, hit => Assert.Equal(claw.Attack * (hit.Floor == 0 ? 1 : claw.AttackCoeff * claw.AttackCoeff), hit.Damage, 0.01f));
        Assert.All(general.Attacks[0].Hits, hit => Assert.Equal(gun.BulletDamage * gun.AttackCoeff * gun.AttackCoeff, hit.Damage, 0.01f));
        Assert.Equal(claw.Health(3, lockProgressLevel: 3), claw.Health(40, lockProgressLevel: 3));
    }

    [Theory]
    [InlineData("forest", 0)]
    [InlineData("moon", 2)]
    public void A_spawner_brings_his_escort_and_with_each_attack_a_minion_of_his_own_strength_all_in_his_colours(string world, int escort)
    {
        using var fight = new BossFight(world, blocks: 2);
        fight.PlayUntil(() => fight.Boss.IsReady);
        Assert.Equal(escort, fight.Shown.Minions.Count);
        var before = fight.Shown.Minions.ToList();

        fight.PlayAttacks(2);

        var brood = fight.Boss.Node.Need<BossDistanceSpawningAttackComponent>();
        var health = fight.Boss.HealthComponent.CurrentFullHealth * brood.SpawnedEnemyHealthFactorFromBoss;
        Assert.Equal([health, health], fight.Shown.Minions.Except(before).Select(minion => minion.HealthComponent.Health.Value));
        Assert.All(fight.Shown.Minions, minion => Assert.Equal(
            brood.SpawnedSkinConfig.EnemySkins[0].SkinSpritesByOrder, ((RandomFullSkin)minion.WarriorVariant.SkinRandomizer).SpriteRenderers.Select(view => view.Sprite!)));
        Assert.All(fight.Shown.Minions, minion => Assert.Equal(EnemyBehaviourType.CrunchableWalkable, minion.EnemyConfig.BehaviourType));
    }
}
