using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Tests.Enemies;

public sealed class GearTests
{
    [Theory]
    [InlineData("surfer")]
    [InlineData("shieldman")]
    public void A_shield_breaks_before_its_bearer(string kind)
    {
        using var arena = new Arena(kind);
        var enemy = arena.Spawn();
        arena.Game.Play(0.1f);
        while (enemy.LinkedHealthable!.HealthComponent.IsAlive)
            enemy.TakeDamage(new DamageData(50, DamageType.DirectHit));
        arena.Game.Play(1);

        Assert.True(enemy.HealthComponent.HealthPercent > 60);
        Assert.False(enemy.Node.Find("shield")!.ActiveSelf);
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 0)]
    public void The_litter_of_a_slain_mother_lands_and_attacks(bool isForced, int children)
    {
        using var arena = new Arena("mother");
        var mother = arena.Spawn();
        arena.PlayUntil(() => mother.EnemyAttacker.InAttackNow, "she reaches the tower");
        mother.TakeDamage(new DamageData(1e9f, DamageType.DirectHit) { IsForcedKill = isForced });
        arena.Hits.Clear();
        arena.Game.Play(3);

        Assert.Equal(children, arena.Enemies.EnemiesList.Count);
        Assert.All(arena.Enemies.EnemiesList, child => Assert.InRange(arena.DistanceOf(child), 1, 6));
        Assert.Equal(children > 0, arena.Hits.Count > 0);
    }

    [Theory]
    [InlineData("mime")]
    [InlineData("para")]
    public void One_that_loses_its_lift_in_ice_above_the_hero_comes_down_and_walks_on(string kind)
    {
        using var arena = new Arena(kind);
        arena.Tower.Mover.Stop();
        var enemy = arena.Spawn();
        enemy.Node.Position = arena.Tower.Node.Position + new Vector2(8, 14);
        CryoFlameTotalFreezeComponent.Freeze(enemy, 1, arena.Game.Get<Container>());
        enemy.WarriorVariant.HealthableChangeMovementTypeComponent!.ForceKill();
        arena.Game.Play(8);

        Assert.Equal(enemy.GroundHeight, enemy.Node.Position.Y, 0.2f);
        Assert.InRange(arena.DistanceOf(enemy), 1, 7);
        Assert.NotEmpty(arena.Hits);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_paratrooper_lands_in_full_view_before_the_tower(bool rolls)
    {
        using var arena = new Arena("para");
        if (!rolls)
            arena.Tower.Mover.Stop();
        var para = arena.Spawn();

        arena.Game.PlayUntil("Lift died");

        Assert.InRange(arena.DistanceOf(para), 2.5f, 7.5f);
    }

    [Theory]
    [InlineData("saucer")]
    [InlineData("jetpack")]
    [InlineData("para")]
    public void Even_before_the_highest_tower_no_flyer_hides_behind_the_speed_button(string kind)
    {
        using var arena = new Arena(kind);
        arena.Stack(4);
        var flyer = arena.Spawn();
        var button = arena.Game.Get<ModePanels>().GamePanel.GameBoostButton.Rect;

        for (var steps = 0; steps < 40; steps++)
        {
            arena.Game.Play(0.2f);
            Assert.True(flyer.DamageColliderComponent.Center.Y < button.PointToWorld(button.LocalBounds.Min).Y);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Who_bites_in_flight_mostly_bites_the_hero(int moreBlocks)
    {
        using var arena = new Arena("balloon");
        arena.Stack(moreBlocks);
        for (var flyers = 0; flyers < 4; flyers++)
            arena.Spawn();
        arena.Game.Play(25);

        Assert.InRange(arena.Hits.Count(hit => hit == arena.Targets[^1]), arena.Hits.Count * 0.55, arena.Hits.Count * 0.95);
    }

    [Fact]
    public void One_that_comes_down_behind_the_tower_does_not_live_on_out_of_reach()
    {
        using var arena = new Arena("para");
        arena.Spawn().Node.Position = arena.Tower.Node.Position + new Vector2(-2, 2);
        arena.Game.Play(4);

        Assert.Empty(arena.Enemies.EnemiesList);
    }

    [Fact]
    public void One_that_is_let_out_grows_at_the_door_before_it_darts_off()
    {
        using var arena = new Arena("snail");
        arena.Tower.Mover.Stop();
        arena.Spawn();
        arena.Game.PlayUntil("gnat spawned", 15);
        var gnat = arena.Enemies.EnemiesList.First(static enemy => enemy.EnemyConfig.Name == "gnat");
        var door = gnat.Node.Position.X;

        arena.Game.Play(0.35f);
        Assert.Equal(door, gnat.Node.Position.X, 0.01f);
        arena.Game.Play(0.6f);
        Assert.True(gnat.Node.Position.X < door - 0.5f);
    }

    [Theory]
    [InlineData("plain")]
    [InlineData("horns")]
    public void Eyes_pop_out_of_the_ice(string kind)
    {
        using var arena = new Arena(kind);
        var enemy = arena.Spawn();
        arena.Game.Play(0.1f);
        CryoFlameTotalFreezeComponent.Freeze(enemy, 1, arena.Game.Get<Container>());

        // Masks count for their own sorting group.
        var group = GroupOf(enemy.Node.Find("TotalFreezeEffect")!);
        var masks = enemy.Node.GetAllInChildren<SpriteMask>().Where(mask => GroupOf(mask.Node) == group).ToList();
        Assert.NotEmpty(masks);
        Assert.All(masks, static mask => Assert.NotNull(mask.Sprite));

        static Node GroupOf(Node node) => node.Get<SortingGroup>() is { Enabled: true } ? node : GroupOf(node.Parent!);
    }

    [Theory]
    [InlineData("kettle")]
    [InlineData("juggler")]
    public void Stackers_stand_on_each_other_and_drop_when_the_lowest_falls(string kind)
    {
        using var arena = new Arena(kind);
        arena.Tower.Mover.Stop();
        var lower = arena.Spawn();
        arena.Game.Play(2);
        var upper = arena.Spawn();
        arena.Game.Play(9);
        Assert.True(upper.EnemyAttacker.InAttackNow);
        Assert.InRange(upper.Node.Position.Y - lower.Node.Position.Y, 1.2f, 1.9f);
        Assert.Equal(lower.Node.Position.X, upper.Node.Position.X, 0.3f);

        lower.ForceKill();
        arena.Game.Play(1.5f);
        Assert.Equal(upper.GroundHeight, upper.Node.Position.Y, 0.1f);
    }

    [Fact]
    public void The_tower_stands_between_the_legs_of_wide_ones_whose_numbering_begins_anew_with_each_level()
    {
        using var arena = new Arena("horns");
        Assert.Equal((-13001, -3998), OrdersOfNext());
        Assert.Equal((-13003, -3996), OrdersOfNext());

        arena.Targets[^1].ForceKill();
        arena.Game.GoHome();
        arena.Game.StartBattle();
        arena.Invite("horns");
        Assert.Equal((-13001, -3998), OrdersOfNext());

        (int Far, int Near) OrdersOfNext()
        {
            var wide = arena.Spawn().Node.GetInChildren<ElephantSpecialState>()!;
            arena.Game.Play(0.1f);
            Assert.NotEmpty(wide.BackSortingGroup!.Node.Children);
            return (wide.BackSortingGroup.Order, wide.FrontSortingGroup!.Order);
        }
    }
}
