/*
 * Plays the classic battle against a wave of enemies and three nests, and checks how it starts,
 * how it ends, what the nests do and that equal seeds repeat it. Each test plays to the game loop
 * state first, directly or through a helper. ReachNest jumps to a chosen nest without walking
 * there, FirstBiteOfAWalker measures a single enemy's damage and FightArmed turns a battle into a
 * list of lines that can be compared. The order of calls matters throughout, as Play and PlayUntil
 * move the one game clock on while kills and settings between them take effect in the same frame.
 */
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Tests.Modes;

public sealed class ClassicBattleTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_attempt_starts_by_itself_and_leaves_its_coins_in_the_wallet()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        var start = _game.World.Clock.Time;
        _game.PlayUntil("Hero died", 60);

        // With no weapon armed and no tap given, the hero must last at least 20 seconds and fall
        // within 60, before he has completed a stage.
        Assert.InRange(_game.World.Clock.Time - start, 20, 60);
        Assert.DoesNotContain("Stage completed 1", _game.Events);
        _game.PlayUntil("enters ZorvelPreLevelState");
        Assert.True(_game.Get<GeneralCoinsService>().Amount >= 10);
        _game.Play(5);
        // The first attempt wrote the same event when it started, so the events before the hero's
        // death are skipped. What remains shows that a second attempt does not start by itself
        // during five seconds at home.
        Assert.DoesNotContain("ZorvelStateMachine enters ZorvelStartLevelState", _game.Events.SkipWhile(text => text != "Hero died"));
    }

    [Theory]
    [InlineData(true, "ZorvelDefeatState")]
    [InlineData(false, "ZorvelTotalWinState")]
    public void When_hero_and_last_nest_fall_in_one_frame_the_first_decides(bool heroFirst, string result)
    {
        // Index 2 is the last nest, so its fall wins the level.
        ReachNest(stage: 2);
        var nest = _game.Level.EnemyTowers[2];
        var (hero, level) = (_game.Level.Player, _game.Get<GeneralProgressService>().LevelShowNumber);

        if (heroFirst)
            hero.ForceKill();
        // Nothing is played between the two kills, so both happen in one frame. Exactly one result
        // may follow, and the level number rises by one if that is the win.
        nest.ForceKill();
        if (!heroFirst)
            hero.ForceKill();
        _game.GoHome();

        Assert.Equal([$"ZorvelStateMachine enters {result}"],
            _game.Events.Where(text => text.EndsWith("DefeatState") || text.EndsWith("TotalWinState")));
        Assert.Equal(heroFirst ? level : level + 1, _game.Get<GeneralProgressService>().LevelShowNumber);
    }

    [Fact]
    public void Who_gives_up_gets_no_consolation_and_waits_for_nothing()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");

        _game.Get<EndAttemptService>().EndAttempt();

        // The short limit is the point of the test: a defeat scene or a reward popup in between
        // would use it up. The empty wallet differs from that of a hero who falls without coins,
        // who gets 10 to 17.
        _game.PlayUntil("enters ZorvelCleanupAndReloadState", 1);
        Assert.Equal(0, _game.Get<GeneralCoinsService>().Amount);
        _game.PlayUntil("enters ZorvelPreLevelState");
    }

    [Fact]
    public void The_tower_rests_before_a_nest_and_rolls_on_when_it_has_fallen()
    {
        ReachNest(stage: 0);
        // Keeps the hero alive for the 12 seconds in which the tower rolls up to the nest and
        // stops.
        _game.Level.Player.InitHealth(1_000_000);
        _game.Play(12);
        var (nest, mover) = (_game.Level.EnemyTowers[0], _game.Level.Tower.Mover);
        // Two distances from the resting tower are checked: to the nest's own position, and to the
        // left edge of its collider, which is what close weapons have to reach.
        Assert.Equal(CloseRange.Stop, nest.Node.Position.X - mover.Pos.X, 0.01f);
        Assert.Equal(CloseRange.EnemyTower, nest.DamageColliderComponent.DamageCollider!.Bounds.Left - mover.Pos.X, 0.01f);

        nest.ForceKill();
        _game.Play(6);

        Assert.True(mover.Pos.X > nest.Node.Position.X - 1);
    }

    [Theory]
    [InlineData(WeaponType.Shocker, true)]
    [InlineData(WeaponType.Boomerang, true)]
    [InlineData(WeaponType.Saw, false)]
    public void Of_the_close_weapons_only_the_saw_does_not_touch_a_nest(WeaponType kind, bool touches)
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        // The first battle starts by itself, so it is lost to get home, where the weapon can be
        // armed for the next one.
        _game.LoseAttempt();
        _game.Arm(kind);
        _game.StartBattle();
        // Silences the hero's shotgun, which would otherwise hurt the nest and hide whether the
        // armed weapon reaches it. Pausing the spawn keeps new enemies from getting in between.
        _game.Get<PlayerDebug>().ShotgunEnabled = false;
        _game.Get<EnemiesController>().PauseSpawn();
        _game.Get<LevelProgressService>().ForceInvokePassesDistance();
        _game.Play(12);

        var health = _game.Level.EnemyTowers[0].HealthComponent;
        Assert.Equal(touches, health.Health.Value < health.CurrentFullHealth.Value);
    }

    [Fact]
    public void A_nest_bursts_in_its_middle_and_leaves_its_hole_there()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.Get<LevelProgressService>().ForceInvokePassesDistance();
        _game.Play(1);
        var nest = _game.Level.EnemyTowers[0];
        // Read before the kill, while the nest still has its collider in place. Burst and hole are
        // the two effects expected at this spot.
        var middle = nest.DamageColliderComponent.Center.X;
        nest.ForceKill();
        _game.Play(0.1f);

        var effects = _game.All<EffectPlayer>().Where(static effect => effect.Node.Name.Contains("TowerExplosion")).ToList();
        Assert.Equal(2, effects.Count);
        Assert.All(effects, effect => Assert.Equal(middle, effect.ParticleSystems[0].Node.Position.X, 0.3f));
    }

    [Fact]
    public void A_nest_is_seen_from_afar_where_it_will_appear_but_cannot_be_hit_yet()
    {
        _game.World.Screen.Size = new(1920, 1080);
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.Level.Player.InitHealth(1_000_000);
        var (nest, camera, seen) = (_game.Level.EnemyTowers[0], _game.World.Cameras.Main!, new List<float>());
        // Plays one frame at a time until the nest is activated, for at most 3600 frames. Enemies
        // are killed in each round so that they neither stop the tower nor kill the hero.
        for (var frames = 0; !nest.IsActivated && frames < 3600; frames++)
        {
            _game.Get<EnemiesController>().KillAllEnemies();
            _game.Play(Clock.FrameLength);
            // Leaves the frames in which the nest stands inside the camera's right edge but is not
            // activated. In these it must be missing from the list of enemies and have its
            // collider off.
            if (nest.IsActivated || !nest.Node.IsActive || nest.Node.Position.X > camera.Seen.Right)
                continue;
            seen.Add(nest.Node.Position.X);
            Assert.DoesNotContain(nest, _game.Enemies.GetAllEnemiesList());
            Assert.False(nest.DamageColliderComponent.DamageCollider!.IsActiveAndEnabled);
        }

        Assert.True(nest.IsActivated);
        Assert.True(seen.Count > 120, $"It was seen for {seen.Count} frames.");
        Assert.All(seen, place => Assert.Equal(nest.Node.Position.X, place, 0.2f));
        // Before activation the node stands off its final place by Shift: if it ends at 20 with a
        // shift of 0.1, it was last seen at 20.1.
        Assert.Equal(seen[^1], nest.Node.Position.X + nest.Shift.X, 0.001f);
        Assert.True(nest.DamageColliderComponent.DamageCollider!.IsActiveAndEnabled);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(540, 960, false)]
    [InlineData(1920, 1080)]
    [InlineData(2560, 1080)]
    public void Equal_seeds_give_equal_battles_in_every_window_and_without_particles(int width, int height, bool hasParticles = true)
    {
        using var other = new PlayedGame(world => (world.Screen.Size, world.Particles.IsOn) = (new(width, height), hasParticles));
        var battles = new[] { _game, other }.Select(FightArmed).ToList();

        // Two empty or very short lists would be equal too, so the battle must have written enough
        // to compare.
        Assert.True(battles[0].Count > 300, $"{battles[0].Count}");
        Assert.Equal(battles[0], battles[1]);
    }

    [Fact]
    public void A_hero_who_falls_with_empty_hands_gets_a_consolation()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");

        _game.Level.Player.ForceKill();

        _game.PlayUntil("enters ZorvelPreLevelState");
        Assert.InRange(_game.Get<GeneralCoinsService>().Amount, 10, 17);
    }

    [Fact]
    public void In_the_second_level_the_nests_are_stronger_and_the_same_walker_bites_harder()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        // The tuple is evaluated from left to right, so the nests are read before the search for a
        // bite plays the battle on.
        var (firstNests, first) = (HealthOfNests(), FirstBiteOfAWalker());
        _game.LoseAttempt();
        _game.StartBattle();
        _game.WinLevel();
        _game.GoHome();

        _game.StartBattle();

        Assert.All(HealthOfNests().Zip(firstNests), static nests => Assert.True(nests.First > nests.Second));
        Assert.True(FirstBiteOfAWalker() > first);

        List<float> HealthOfNests() => [.. _game.Level.EnemyTowers.Select(static nest => nest.HealthComponent.Health.Value)];
    }

    /// <summary>Who came, and who was hit when and how hard.</summary>
    private static List<string> FightArmed(PlayedGame game)
    {
        var battle = new List<string>();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.LoseAttempt();
        game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        // Subscribed after the first attempt is lost, so the list holds the armed battle alone.
        // Lines of other kinds are left out of the comparison.
        game.World.Events.Written += line =>
        {
            if (line.Happened is "spawned" or "hit" or "died")
                battle.Add(line.ToString());
        };
        game.StartBattle();
        game.Play(40);
        return battle;
    }

    private float FirstBiteOfAWalker()
    {
        _game.PlayUntil("plain spawned");
        var walker = _game.Get<EnemiesController>().EnemiesList.First(static enemy => enemy.EnemyConfig.Name == "plain");
        // The walker has to live until it reaches the hero, whatever is shot at it on the way.
        walker.InitHealth(1e6f);
        var bite = 0f;
        // Keeps the first hit and ignores later ones: after hits of 5 and 7 the bite is still 5.
        _game.Level.Player.DamageComponent.OnDamageTaken += hit => bite = bite == 0 ? hit.Damage : bite;
        for (var frames = 0; bite == 0 && frames < 3600; frames++)
        {
            // Clears away all others before each frame, so that the first damage the hero takes
            // comes from this walker. The copy is needed because a kill may change the list.
            foreach (var other in _game.Get<EnemiesController>().EnemiesList.Where(enemy => enemy != walker).ToList())
                other.ForceKill();
            _game.World.Frame();
        }
        Assert.True(bite > 0);
        return bite;
    }

    private void ReachNest(int stage)
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        var progress = _game.Get<LevelProgressService>();
        // The stage has to be set before the distance is passed, as it decides which nest is
        // activated. The check at the end stops a test that would otherwise go on without its
        // nest.
        progress.CurrentStageIndex = stage;
        progress.ForceInvokePassesDistance();
        Assert.True(_game.Get<EnemiesController>().CurrentTower.IsActivated);
    }
}
