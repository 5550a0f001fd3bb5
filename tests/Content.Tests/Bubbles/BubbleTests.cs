using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Offers.Bubbles;
using Zorvel.Services.Energy;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Tests.Bubbles;

public sealed class BubbleTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public BubbleTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        _game.StartBattle();
        _game.Play(3);
    }

    private EnemiesController Enemies => _game.Get<EnemiesController>();

    private List<Block> Blocks => _game.Level.Tower.Blocks.List;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_bomb_clears_the_road_hurts_the_nest_and_keeps_enemies_away_for_a_while()
    {
        _game.Get<LevelProgressService>().ForceInvokePassesDistance();
        Enemies.SpawnEnemy(0);
        var nest = Enemies.CurrentTower.HealthComponent;
        nest.InitHealth(1e7f);

        EarnBomb();
        _game.Play(2.5f);

        Assert.Empty(Enemies.EnemiesList);
        Assert.Equal(0.8, nest.Health / nest.CurrentFullHealth, 0.001);
        AssertEnemiesCome();
    }

    [Fact]
    public void A_battle_that_ends_just_after_a_bomb_leaves_the_next_its_enemies()
    {
        EarnBomb();
        _game.LoseAttempt();
        _game.StartBattle();

        AssertEnemiesCome();
    }

    [Fact]
    public void A_reward_that_comes_after_the_battle_does_nothing()
    {
        TapForcedBomb();
        _game.Play(1);
        _game.Level.Player.ForceKill();
        _game.Play(20);

        Assert.DoesNotContain("BombBubble exploded", _game.Events);
    }

    [Fact]
    public void An_untapped_bubble_leaves_also_while_the_game_stands()
    {
        _game.Get<IBubbleBoosterService>().Force();
        _game.World.Clock.Scale = 0;
        _game.Play(5.8f);
        var bubble = _game.Panel<BubbleBoosterView>();
        _game.Play(0.5f);

        Assert.True(bubble.IsGone);
    }

    [Fact]
    public void A_forced_bubble_takes_the_place_of_a_shown_one()
    {
        _game.Get<IBubbleBoosterService>().Force();
        _game.Play(0.5f);
        var first = _game.Panel<BubbleBoosterView>();
        _game.Get<IBubbleBoosterService>().Force();
        _game.Play(0.5f);

        Assert.True(first.IsGone);
        Assert.Single(_game.All<BubbleBoosterView>());
    }

    [Fact]
    public void The_heal_comes_for_a_lost_block_and_a_tower_in_need()
    {
        var heal = _game.Get<Container>().Create<BubbleBoosterHeal>();
        _game.Level.Player.InitHealth(1, 100);
        Assert.False(heal.CanActivate());

        _game.Level.Tower.Blocks.DestroyedBlocksData.Add(new BlockData());
        (int Hero, int[] Blocks, bool Comes)[] cases =
        [
            (30, [100, 100, 100], true), (31, [100, 100, 100], false), (100, [30, 100, 100], true), (100, [45, 50, 100], true),
            (100, [45, 60, 60], false), (100, [51, 60, 70], true), (100, [60, 60, 71], false),
        ];
        Assert.All(cases, row =>
        {
            _game.Level.Player.InitHealth(row.Hero + 0.5f, 100);
            foreach (var (block, health) in Blocks.Zip(row.Blocks))
                block.InitHealth(health + 0.5f, 100);
            Assert.Equal(row.Comes, heal.CanActivate());
        });
    }

    [Fact]
    public void The_heal_brings_the_lost_block_back_at_the_bottom_and_leaves_the_saved_tower_alone()
    {
        var saved = Blocks.ConvertAll(block => block.BlockData);
        Blocks[1].ForceKill();
        _game.Play(1);
        _game.Get<ResourceSpawnService>().AddResource(10);
        _game.Level.Player.InitHealth(200, 1000);

        _game.Get<Container>().Create<BubbleBoosterHeal>().Activate(CancellationToken.None);
        _game.Panel<BubbleBoosterView>().Button.Click();
        _game.PlayUntil("HealBubble healed", 20);

        Assert.Equal(700, _game.Level.Player.HealthComponent.Health, 50f);
        Assert.True(_game.Level.Player.Node.Need<InvulnerabilityHandler>().IsInvulnerable);
        Assert.Equal([WeaponType.FlameThrower, WeaponType.Saw, WeaponType.MachineGun], Blocks.Select(block => block.CurrentWeapon!.WeaponType));
        Assert.All(_game.Panels.GamePanel.BoostersPanel.Buttons, button => Assert.True(button.IsActiveAndEnabled && button.IsVisibleAndInteractable));
        Assert.Equal(
            [(0, WeaponType.Saw), (1, WeaponType.FlameThrower), (2, WeaponType.MachineGun)],
            saved.Select(block => (block.orderInTower, block.weaponData!.weaponType)));
    }

    private void TapForcedBomb()
    {
        _game.Get<IBubbleBoosterService>().Force();
        _game.Play(5);
        _game.Panel<BubbleBoosterView>().Button.Click();
    }

    private void EarnBomb()
    {
        TapForcedBomb();
        _game.PlayUntil("BombBubble exploded", 20);
    }

    private void AssertEnemiesCome()
    {
        for (var frame = 0; frame < 600 && Enemies.EnemiesList.Count == 0; frame++)
            _game.World.Frame();
        Assert.NotEmpty(Enemies.EnemiesList);
    }
}
