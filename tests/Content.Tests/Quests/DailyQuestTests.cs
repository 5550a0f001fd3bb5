using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Profile;
using Zorvel.Meta.Quests;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Ui.Tutorials;
using Zorvel.Ui.Widgets;
using static Zorvel.Data.DailyQuestGoalType;

namespace Zorvel.Content.Tests.Quests;

public sealed class DailyQuestTests : IDisposable
{
    private readonly PlayedGame _game = new(launch: usual => usual with { Build = BuildEnvironment.Development });

    public DailyQuestTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        WinLevel();
        var goals = _game.Get<IConfigService>().DailyQuestsParam;
        (goals.DailyQuestGoalDivider, goals.DailyQuestGoalGoldDivider, goals.DailyQuestGoalGrenadeDivider) = (200, 100, 300);
        (goals.EnemyMax, goals.GoldMax, goals.GrenadeMax, goals.FormulaAdditionalValue) = (500, 1500, 30, 1.08f);
    }

    private IDailyQuestProgress Progress => _game.Get<IDailyQuestProgress>();

    private DailyQuestService Quests => _game.Get<DailyQuestService>();

    private DailyQuestPanel Panel => _game.World.Scenes.FindAll<DailyQuestPanel>(includeInactive: true).Single();

    private int Score => Progress.ScoreOf(Quests.GetCurrentQuest()!.DailyQuestGoalType);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_kind_is_counted_by_playing_and_only_while_it_is_asked_for()
    {
        Open();
        Ask(Gold);
        _game.Tap("Get coins");
        _game.Play(6);
        Assert.Equal(30, Score);

        _game.Get<IWeaponProgress>().Model.CurrentKit(GameMode.Classic).lastLevelRouletteShown = 3;
        _game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
        _game.StartBattle();
        _game.Get<ResourceSpawnService>().AddResource(100);
        _game.Play(1);
        (DailyQuestGoalType Kind, Action Deed)[] deeds =
        [
            (CloseWeaponBooster, () => Boost("Grenade", "FlamethrowerBoost", "SawBoost")),
            (FarWeaponBooster, () => Boost("SawBoost", "MachineGunBoost")),
            (MediumWeaponBooster, () => Boost("FlamethrowerBoost", "MachineGunBoost")),
            (Grenade, () => Boost("Grenade", "SawBoost")),
            (AdsReward, () => WatchVideo("Get energy")),
            (SpawnPoint, FellNest),
            (Enemy, () => _game.PlayUntil("Daily quests done", 30)),
            (Energy, () => _game.PlayUntil("Daily quests done", 10)),
            (Gold, () => _game.PlayUntil("Daily quests done", 30)),
            (DailyQuestGoalType.Level, WinLevel),
        ];
        Assert.Equal(Enum.GetValues<DailyQuestGoalType>().Except([None]), deeds.Select(deed => deed.Kind).Order());
        foreach (var (kind, deed) in deeds)
        {
            Ask(kind, goal: 1);
            deed();
            Assert.True(Panel.CanClaim && (Score == 1 || kind is Enemy or Gold), $"{kind} has scored {Score}.");
            Assert.All(deeds.Where(other => other.Kind != kind), other => Assert.Equal(0, Progress.ScoreOf(other.Kind)));
        }
    }

    [Theory]
    [InlineData(30, 0, "(10/40)")]
    [InlineData(120, 1, "(40/40)")]
    public void A_won_level_keeps_the_part_of_a_quest_that_was_done(int score, int coinsMore, string expected)
    {
        Open();
        _game.Get<IConfigService>().DailyQuestsParam.FormulaAdditionalValue = 1;
        Ask(Gold, goal: 40);
        Progress.CoinsForMultiplier = 200 + coinsMore;
        _game.StartBattle();
        _game.Play(0.5f);
        _game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(score, isConversion: false);
        Assert.EndsWith($"({score}/120)", Panel.QuestGoal.Text);

        _game.WinLevel();
        _game.Play(1.9f);
        // Without what the last nest has brought.
        Progress.Model.CollectedCoinsCount = score;
        _game.GoHome();

        Assert.EndsWith(expected, Panel.QuestGoal.Text);
    }

    [Fact]
    public void Coins_from_before_a_claim_do_not_come_back_with_those_of_a_lost_attempt()
    {
        Open();
        _game.StartBattle();
        _game.Play(0.5f);
        var coins = _game.Get<InLevelCoinsService>();
        coins.AddCoinsInCurrentAttempt(500, isConversion: false);
        _game.Get<DailyQuestGlobalScoreService>().PretendDone();
        _game.Tap("Collect quest");
        Assert.Equal((Gold, 500), (Quests.GetCurrentQuest()!.DailyQuestGoalType, Progress.CoinsForMultiplier));

        _game.Level.Player.ForceKill();
        _game.PlayUntil("CoinsX2Panel shown");
        coins.AddCoinsInCurrentAttempt(0.5f, isConversion: false);
        coins.AddCoinsInCurrentAttempt(6.5f, isConversion: false);

        Assert.Equal(7, Score);
    }

    [Fact]
    public void Five_quests_pay_whatever_they_promise_and_the_next_come_at_midnight_once_however_long_it_took()
    {
        Assert.False(Panel.Node.ActiveSelf || Quests.IsQuestsAvailable);
        Open();
        Progress.ActiveQuests[1].CurrencyType = CurrencyType.Dust;
        var (gems, dust) = (_game.Get<HardCurrencyService>(), _game.Get<DustCurrencyService>());
        var before = (Gems: gems.Amount, Dust: dust.Amount);
        var paidExperience = 0;
        _game.Get<ProfileService>().OnExpAdded += () => paidExperience++;
        for (var i = 1; i <= 5; i++)
        {
            Assert.Equal($"Daily {i}/5", Panel.QuestChain.Text);
            _game.Get<DailyQuestGlobalScoreService>().PretendDone();
            _game.Tap("Collect quest");
            _game.Play(3);
        }
        Assert.Equal((before.Gems + PaidIn(CurrencyType.HardCurrency), before.Dust + PaidIn(CurrencyType.Dust)), (gems.Amount, dust.Amount));
        Assert.Equal((5, 6, false), (paidExperience, Progress.CurrentQuestNumber, Panel.Node.ActiveSelf));

        Wait(days: 9);
        Assert.Equal((2, "Daily 1/5", true), (Progress.CurrentQuestDay, Panel.QuestChain.Text, Panel.Node.IsActive));
        for (var day = 0; day < 6; day++)
            Wait(days: 1);
        Assert.Equal((1, CurrencyType.HardCurrency), (Progress.CurrentQuestDay, Progress.ActiveQuests[1].CurrencyType));

        int PaidIn(CurrencyType currency) => Progress.ActiveQuests.Where(quest => quest.CurrencyType == currency).Sum(quest => quest.RewardCount);
    }

    [Fact]
    public void A_video_counts_in_the_boss_mode_and_a_day_that_ends_there_is_caught_up()
    {
        Open();
        Ask(AdsReward);
        _game.EnterBossMode();
        WatchVideo("Get coins");
        Assert.Equal(1, Score);

        Wait(days: 1);
        _game.LeaveBossMode();
        _game.Play(1);

        Assert.Equal(2, Progress.CurrentQuestDay);
        Assert.Contains("(0/", Panel.QuestGoal.Text);
    }

    [Fact]
    public void A_booster_is_asked_for_only_of_a_weapon_on_sale_and_a_day_without_quests_shows_none()
    {
        Open();
        var kit = _game.Get<IWeaponProgress>().Model.CurrentKit(GameMode.Classic);
        (WeaponType[] Kit, DailyQuestGoalType Asked, DailyQuestGoalType Fitted)[] cases =
        [
            ([WeaponType.Saw], FarWeaponBooster, CloseWeaponBooster),
            ([WeaponType.Saw, WeaponType.FlameThrower], FarWeaponBooster, MediumWeaponBooster),
            ([WeaponType.MachineGun], CloseWeaponBooster, FarWeaponBooster),
        ];
        foreach (var (weapons, asked, fitted) in cases)
        {
            kit.currentKit = [.. weapons];
            Ask(asked);
            Assert.Equal(fitted, Quests.GetCurrentQuest()!.DailyQuestGoalType);
        }

        _game.Get<IConfigService>().DailyQuestsConfig.Data.Clear();
        Wait(days: 1);
        _game.Get<AdsHandler>().InvokeOnAdsReceived(true);

        Assert.False(Panel.Node.ActiveSelf || Quests.CanClaim);
    }

    [Fact]
    public void Goals_grow_with_the_coins_up_to_their_caps_and_slower_until_the_fortieth_level()
    {
        (DailyQuestGoalType Kind, int Level, int Coins, int Goal)[] cases =
        [
            (Enemy, 3, 0, 10), (Enemy, 3, 1000, 49), (Gold, 3, 1000, 89), (Grenade, 3, 1000, 30), (DailyQuestGoalType.Level, 3, 1000, 10),
            (Gold, 40, 10000, 56), (Gold, 90, 10000, 56),
        ];
        foreach (var (kind, level, coins, goal) in cases)
        {
            Ask(kind, goal: 10);
            (_game.Get<GeneralProgressService>().LevelShowNumber, Progress.CoinsForMultiplier) = (level, coins);
            Assert.Equal(goal, (int)Quests.GetQuestGoal());
        }

        (_game.Get<IConfigService>().DailyQuestsParam.DailyQuestGoalGoldDivider, Progress.CoinsForMultiplier) = (0, 0);
        Assert.Equal(1500, Quests.GetQuestGoal());
    }

    [Fact]
    public void Without_the_narrator_the_lesson_waits_for_a_reward_and_ends_with_its_claim()
    {
        Open();
        _game.World.Storage.Set(PrefsKey.NARRATIVE_TUTORIAL_ENABLED, PrefsList.False);
        _game.Get<TutorialService>().IsDailyQuestTutorialCompleted = false;
        var lesson = _game.Get<DailyQuestTutorial>();
        Assert.True(lesson.TryStartTutorial().IsCompleted);

        Ask(Enemy, goal: 60);
        _game.Get<DailyQuestGlobalScoreService>().Count(Enemy, 60);
        var taught = lesson.TryStartTutorial();
        _game.Play(0.5f);
        _game.Tap("Fingertip");
        _game.Play(0.5f);

        Assert.Equal((true, 1), (taught.IsCompletedSuccessfully, Progress.CurrentQuestNumber));
    }

    [Fact]
    public void Gems_fly_to_the_counter_of_the_screen_that_is_shown()
    {
        Open();
        List<Node?> targets = [];
        _game.Get<CoinFlightHandler>().OnFlightStarted += flight => targets.AddRange(flight.CoinType == CoinType.hard ? [flight.Target] : []);

        ClaimOn("ZorvelPreLevelPanel");
        _game.StartBattle();
        _game.Play(0.5f);
        ClaimOn("ZorvelGamePanel");

        void ClaimOn(string screen)
        {
            targets.Clear();
            _game.Get<DailyQuestGlobalScoreService>().PretendDone();
            _game.Tap("Collect quest");
            _game.Play(0.1f);
            Assert.Equal([screen], targets.Select(target => target?.GetInParents<IDComponent>()?.Node.Name).Distinct());
        }
    }

    [Fact]
    public void Without_the_switch_there_are_neither_quests_nor_a_counter_of_gems()
    {
        _game.World.Storage.Set(PrefsKey.DAILY_QUEST_ENABLED, PrefsList.False);
        _game.EnterBossMode();
        _game.LeaveBossMode();
        _game.Play(1);
        Open();

        Assert.Empty(_game.World.Scenes.FindAll<DailyQuestPanel>(includeInactive: true));
        Assert.False(_game.Panel<HardCurrencyObserver>().HardCurrencyCounter.IsActive);
    }

    /// <summary>Wins the second level.</summary>
    private void Open()
    {
        _game.StartBattle();
        _game.Play(0.5f);
        WinLevel();
    }

    private void WinLevel()
    {
        _game.WinLevel();
        _game.GoHome();
        _game.Play(4);
    }

    private void Ask(DailyQuestGoalType kind, int goal = 100)
    {
        Progress.ClearQuestsProgress(clearAdsParam: true);
        Progress.ActiveQuests[0] = new DailyQuestData
        {
            DailyQuestGoalType = kind, GoalCount = goal, CurrencyType = CurrencyType.HardCurrency, RewardCount = 1, Localization = "{0}",
        };
        Panel.ClaimButton.Node.SetActive(false);
    }

    private void Boost(params string[] boosters)
    {
        foreach (var booster in boosters)
            _game.Tap(booster);
        _game.Play(6);
    }

    private void WatchVideo(string button)
    {
        _game.Tap(button);
        _game.Play(6);
    }

    private void FellNest()
    {
        _game.Get<LevelProgressService>().ForceInvokePassesDistance();
        _game.Get<EnemiesController>().CurrentTower.ForceKill();
        _game.Play(2);
    }

    private void Wait(int days)
    {
        _game.World.Clock.Shift(TimeSpan.FromDays(days));
        _game.Play(0.5f);
    }
}
