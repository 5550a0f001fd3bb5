/*
 * Plays a real game up to the boss who ends the second level and checks his arrival, his death, a
 * fight given up, boosters used on him and the assets his level loads. The constructor brings the
 * game into its first battle. From there FellLastNest wins level one, starts level two and fells
 * its nests, and BeatWave then kills the remaining enemies until the controller has a boss. He is
 * present before he can be hurt, so tests that need to hurt him also play on to the "is ready"
 * event. xUnit builds a new instance for each case, so no game is shared between them.
 */
using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Enemies;
using Zorvel.Meta.Events;
using Zorvel.Modes.Classic;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Modes;

public sealed class BossInLevelTests : IDisposable
{
    private readonly PlayedGame _game = new(launch: static usual => usual with { Build = BuildEnvironment.Development });
    /// <summary>
    /// Number of pending waits on the home screen before the boss battle, set by FellLastNest. A
    /// later visit home must come back to the same number, or the abandoned fight has left a timer
    /// running.
    /// </summary>
    private int _waitsAtHome;

    public BossInLevelTests() => _game.PlayUntil("enters ZorvelGameLoopState");

    private BossInLevelController Fight => _game.Get<BossInLevelController>();

    private bool IsBossReached => _game.Get<IBattleProgress>().Model.GeneralProgressData.isBossReached;

    [Fact]
    public void The_boss_waits_for_the_end_of_the_wave_and_cannot_be_hurt_before_he_is_ready()
    {
        FellLastNest();
        // Plays one second past the boss's spawn time while the wave is still alive. Enemies are
        // there and the boss is not, so time alone does not bring him.
        _game.Play(_game.Level.LevelTimeline.BossStage!.PreBossSpawnTime + 1);
        Assert.NotEmpty(Fight.EnemiesList);
        Assert.Null(Fight.Boss);

        var boss = BeatWave();
        var health = boss.HealthComponent.Health.Value;
        boss.TakeDamage(new DamageData(100, DamageType.DirectHit));
        Assert.Equal(health, boss.HealthComponent.Health.Value);
        Assert.Empty(Fight.GetAllEnemiesList());

        _game.PlayUntil("is ready");
        _game.Play(0.05f);
        boss.TakeDamage(new DamageData(100, DamageType.DirectHit));
        // At most, not exactly, 100 less: anything else that hits him in the time just played can
        // only lower his health further.
        Assert.True(boss.HealthComponent.Health.Value <= health - 100);
        Assert.Contains(boss, Fight.GetAllEnemiesList());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_dies_first_decides(bool bossFirst)
    {
        FellLastNest();
        var boss = BeatWave();
        _game.PlayUntil("is ready");
        _game.Play(0.05f);
        // Winning level one has already written events, so the checks below skip all that happened
        // up to here.
        var known = _game.Events.Count;

        // No time is played between the kills, so they fall in one frame and their order alone
        // decides. With true the boss dies, then the hero, and the second kill meets a boss
        // already dead; with false the hero dies first.
        if (bossFirst)
            boss.ForceKill();
        _game.Level.Player.ForceKill();
        boss.ForceKill();
        _game.GoHome();

        Assert.Equal(bossFirst, _game.Events.Skip(known).Any(static text => text.EndsWith(nameof(ZorvelTotalWinState))));
        Assert.Equal(!bossFirst, _game.Events.Skip(known).Any(static text => text.EndsWith(nameof(ZorvelDefeatState))));
        // The battle is fought in level 2. A win moves the number to 3 and clears the reached
        // boss; a defeat keeps 2 and remembers that he was reached.
        Assert.Equal(bossFirst ? 3 : 2, _game.Get<GeneralProgressService>().LevelShowNumber);
        Assert.Equal(!bossFirst, IsBossReached);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fight_that_is_given_up_leaves_nothing_to_the_next_attempt(bool duringEntrance)
    {
        FellLastNest();
        // With true the attempt ends when the boss has come but is not yet awaited as ready; with
        // false it ends while his wave is still to be beaten.
        if (duringEntrance)
            BeatWave();
        _game.Get<EndAttemptService>().EndAttempt();
        _game.GoHome();
        var known = _game.Events.Count;
        _game.Play(10);
        Assert.DoesNotContain(_game.Events.Skip(known), static text => text.EndsWith("spawned") || text.EndsWith("comes"));

        _game.Panel<GameRewardsPanel>().ClaimButton.Click();
        _game.Play(7);
        Assert.Equal(_waitsAtHome, _game.World.Waits.Count);
        _game.StartBattle();
        _game.PlayUntil("spawned");
        // IsType accepts the exact class alone, so a boss controller kept from the last attempt
        // would fail here even if it derived from EnemiesController.
        Assert.IsType<EnemiesController>(_game.Enemies);
        Assert.Equal(0, _game.Panel<BossInLevelProgressUI>().BarGroup.Alpha);
    }

    [Fact]
    public void A_thrown_saw_ends_in_the_boss_and_a_plasma_shell_hits_him_42_times_as_hard_but_not_its_acid()
    {
        FellLastNest(WeaponType.Saw, WeaponType.PlasmaGun);
        _game.Level.Tower.Blocks.List.ForEach(static block => block.InitHealth(1_000_000));
        var boss = BeatWave();
        // Enough health to survive a shell of 42 times the booster's damage, so that the acid hits
        // after it can still be recorded.
        boss.InitHealth(1e7f);
        _game.PlayUntil("is ready", 20);
        _game.Play(3);
        List<float> hits = [];
        boss.DamageComponent.OnDamageTaken += hit => hits.Add(hit.Damage);
        var boosters = _game.Get<IBoosterService>();
        var (saw, gun) = (_game.Level.Tower.Blocks.List[0].CurrentWeapon!, _game.Level.Tower.Blocks.List[1].CurrentWeapon!);

        boosters.ActivateBooster(saw.BoosterType).Forget();
        var blade = _game.Panel<SawBoosterProjectile>();
        // Goes frame by frame and stops as soon as the expected hit is recorded, at the latest
        // after 60 frames. The blade must then be gone already, not some time later.
        for (var frame = 0; frame < 60 && !hits.Contains(boosters.GetDamage(saw.BoosterType, saw.WeaponData)); frame++)
            _game.World.Frame();
        Assert.Contains(boosters.GetDamage(saw.BoosterType, saw.WeaponData), hits);
        Assert.True(blade.IsGone);

        boosters.ActivateBooster(gun.BoosterType).Forget();
        _game.Play(2);
        Assert.Contains(boosters.GetDamage(gun.BoosterType, gun.WeaponData) * 42, hits);
        var acid = boosters.GetWeaponDamage(gun.BoosterType, gun.WeaponData) * _game.Panel<PlasmaGunBoosterComponent>().AcidDamageModifier;
        // Acid is worked out from the weapon damage, not the booster damage, and rounded up
        // without the factor 42: 12.3 would be looked for as 13.
        Assert.Contains(MathF.Ceiling(acid), hits);
    }

    [Fact]
    public void The_way_to_the_boss_mode_stays_locked_for_a_player_with_keys_and_beaten_bosses()
    {
        _game.Get<GeneralProgressService>().BossLevelIndex = 2;
        ReachSecondLevel();

        _game.Tap("Tab Events");

        // Makes sure that the page is unlocked and keys are there, so that the lock checked next
        // cannot be put down to either of them missing.
        Assert.True(_game.Get<ICommonProgress>().Model.IsEventsPageUnlocked && _game.Get<IBossModeService>().HasAnyKeys());
        Assert.Equal((true, false, false), (_game.EventsTab().IsLocked, _game.EventsTab().IsSelected, _game.EventsTab().Notification.ActiveSelf));
    }

    [Fact]
    public void Each_level_loads_its_worlds_boss_and_his_minions_but_only_if_he_is_fought_there()
    {
        var assets = new ConfigAssets(new ShippedTables(_game.World));
        // Pairs the plain and the boss variant of a level by position, so both lists must keep the
        // same order.
        foreach (var (plain, level) in assets.Levels.Zip(assets.LevelsWithBosses, static (a, b) => (a.LevelConfig, b.LevelConfig)))
        {
            var boss = level.LevelTimeline.BossStage!.BossLevelConfig.BossConfig;
            Assert.Equal(level.World.Name, boss.World);
            Assert.Contains(boss.BossPrefabContainer, level.CollectAssetReferences());
            Assert.DoesNotContain(boss.BossPrefabContainer, plain.CollectAssetReferences());
            Assert.True(boss.Minion == null || level.SimpleEnemiesList.Contains(boss.Minion), level.Name);
        }
    }

    public void Dispose() => _game.Dispose();

    private void ReachSecondLevel()
    {
        _game.World.Storage.Set(PrefsKey.BOSS_MODE_TYPE, (int)BossModeType.InLevel);
        _game.WinLevel();
        _game.GoHome();
        _game.Play(7);
    }

    /// <summary>Of the second level, with a hero who outlasts everything.</summary>
    private void FellLastNest(params WeaponType[] weapons)
    {
        ReachSecondLevel();
        // Counted at home, before arming and starting the battle, since both could add waits of
        // their own.
        _waitsAtHome = _game.World.Waits.Count;
        _game.Arm(weapons);
        _game.StartBattle();
        _game.Play(0.5f);
        // Must follow StartBattle: the health belongs to the hero of the battle now running.
        _game.Level.Player.InitHealth(1_000_000);
        _game.WinLevel();
    }

    private BaseBoss BeatWave()
    {
        // Gives the boss at most 200 steps of 0.1 seconds, so 20 seconds of play. Enemies that
        // spawn meanwhile are killed in the next step, and the list is copied first because a kill
        // may change it.
        for (var step = 0; Fight.Boss == null; step++)
        {
            Assert.True(step < 200, "The boss does not come.");
            Fight.EnemiesList.ToList().ForEach(static enemy => enemy.ForceKill());
            _game.Play(0.1f);
        }
        return Fight.Boss;
    }
}
