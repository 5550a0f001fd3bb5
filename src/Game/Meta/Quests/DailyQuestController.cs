using System.Globalization;
using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Quests;

/// <summary>Opens the quests, leads the player through those of each day, and takes their panel from the home screen into the battle and back.</summary>
public sealed class DailyQuestController(
    World world, Container container, IPanelService panelService, ILocalization localization, TutorialService tutorial,
    DailyQuestService quests, IDailyQuestProgress progress, DailyQuestGlobalScoreService score, IConfigService config,
    DailyQuestRewardController rewards, IWeaponLevelKitService kits, ZorvalDefeatService defeat, LevelCompleteService levelComplete,
    LevelProgressService level, GeneralProgressService generalProgress) : IInitializable, IDisposable
{
    /// <summary>By then the next stage has begun.</summary>
    private const float NextStageDelay = 0.1f;

    private readonly CancellationTokenSource _end = new();
    private DailyQuestPanel? _view;
    private Node? _gameRoot;
    private Node? _preLevelRoot;

    private bool IsDayDone => progress.CurrentQuestNumber > quests.QuestsCount;

    private int Score => quests.GetCurrentQuest() is { } quest ? progress.ScoreOf(quest.DailyQuestGoalType) : 0;

    public void Initialize()
    {
        score.OnScoreUpdated += OnScoreUpdated;
        level.OnLevelStarted += () => ComeTo(_gameRoot);
        level.OnStageCompleted += _ => OnStageCompleted().Forget();
        levelComplete.OnLevelCompleted += OnLevelCompleted;
        defeat.OnZorvalDefeated += OnZorvalDefeated;
        kits.OnWeaponListChanged += () => SetupView(Score);
        FollowDays().Forget();
        quests.SetupQuests();
    }

    /// <summary>All else that it listens to ends with the mode.</summary>
    public void Dispose()
    {
        score.OnScoreUpdated -= OnScoreUpdated;
        _end.CancelAndDisposeSafe();
    }

    /// <summary>Opens the panel.</summary>
    /// <param name="gameRoot">Its place in a battle.</param>
    public async Task Initialize(Node gameRoot, ZorvelPreLevelPanel home)
    {
        (_gameRoot, _preLevelRoot) = (gameRoot, home.DailyQuestRoot);
        home.OnPanelShow += () => ComeTo(_preLevelRoot);
        _view = await panelService.GetPanel<DailyQuestPanel>(PanelName.DailyQuest, container, _preLevelRoot);
        _view.OnClaimClicked += OnClaimClicked;
        if (progress.CanSpawnQuests() && !progress.IsFirstTimeOpened())
            BeginCounting();
        SetupView(Score);
    }

    private void ComeTo(Node? root)
    {
        if (TryOpenQuests())
        {
            progress.SetQuestsAvailable(true);
            SetupView(Score);
        }
        MoveTo(root);
    }

    private void MoveTo(Node? root) => _view?.Node.SetParent(root);

    private bool TryOpenQuests()
    {
        var param = config.DailyQuestsParam;
        var isOpen = (generalProgress.LevelShowNumber, level.CurrentStageIndex).CompareTo((param.DailyQuestsAfterLevel, param.DailyQuestsAfterStage)) >= 0;
        if (isOpen)
            progress.SetCanSpawnQuests(true);
        return isOpen;
    }

    private void BeginCounting()
    {
        progress.CoinsForMultiplier = progress.GlobalLevelCollectedCoinsCount;
        progress.SetQuestsAvailable(true);
    }

    private async Task OnStageCompleted()
    {
        await world.Waits.Seconds(NextStageDelay, _end.Token);
        TryOpenQuests();
    }

    private void OnZorvalDefeated()
    {
        MoveTo(_preLevelRoot);
        if (!progress.CanSpawnQuests() || quests.IsQuestsAvailable)
            return;
        BeginCounting();
        SetupView(Score);
    }

    private void OnScoreUpdated(int value)
    {
        if (_view is { CanClaim: false })
            SetupView(Math.Min(value, (int)quests.GetQuestGoal()));
    }

    /// <summary>The tower is gone and the goal small again; the part of it that was done stays done.</summary>
    private void OnLevelCompleted()
    {
        if (!progress.CanSpawnQuests() || quests.GetCurrentQuest() is not { } quest)
            return;
        var (reached, goal, wasDone) = (Score, quests.GetQuestGoal(), quests.CanClaim);
        progress.ClearQuestsProgress(clearAdsParam: false);
        progress.CoinsForMultiplier = 0;
        progress.GlobalLevelCollectedCoinsCount = 0;
        if (!quest.DailyQuestGoalType.OutlastsLevel())
            progress.AddScore(quest.DailyQuestGoalType, wasDone ? quest.GoalCount : (int)((double)reached * quest.GoalCount / goal));
        progress.SaveData(true);
        SetupView(Score, needAnimation: true);
        MoveTo(_preLevelRoot);
    }

    /// <summary>However long the player was away, only one day ends when he comes back.</summary>
    private async Task FollowDays()
    {
        while (true)
        {
            await world.Waits.Until(() => world.Clock.Today > progress.StartedQuestsDate.Date, _end.Token);
            progress.StartedQuestsDate = world.Clock.Today;
            StartDay();
        }
    }

    private void StartDay()
    {
        progress.SetNextDay();
        if (progress.CurrentQuestDay > config.DailyQuestsConfig.Data.Count / quests.QuestsCount)
            progress.ClearAllProgress();
        quests.SetupQuests();
        world.Events.Add("Daily quests", "day", progress.CurrentQuestDay);
        SetupView(0, needAnimation: true);
    }

    private void OnClaimClicked()
    {
        if (IsDayDone || quests.GetCurrentQuest() is not { } quest)
            return;
        world.Events.Add("Daily quests", "claimed", progress.CurrentQuestNumber + 1);
        rewards.ClaimReward(quest.CurrencyType, quest.RewardCount, _view!.ExpSpawnPoint.Position);
        tutorial.IsDailyQuestTutorialCompleted = true;
        // Saves mark a finished day by a number that is one too high.
        progress.CurrentQuestNumber += progress.CurrentQuestNumber < quests.QuestsCount - 1 ? 1 : 2;
        progress.ClearQuestsProgress(clearAdsParam: true);
        progress.CoinsForMultiplier = progress.GlobalLevelCollectedCoinsCount;
        SetupView(0, needAnimation: true);
    }

    /// <summary>A day can end before the panel is open.</summary>
    private void SetupView(int shownScore, bool needAnimation = false)
    {
        if (IsDayDone || !progress.CanSpawnQuests() || quests.GetCurrentQuest() is not { } quest)
        {
            _view?.HideQuestsPanel();
            return;
        }
        if (!progress.IsFirstTimeOpened())
            progress.SetFirstTimeOpened(true);
        if (_view == null)
            return;
        var goal = (int)quests.GetQuestGoal();
        if (shownScore >= goal && !_view.CanClaim)
            world.Events.Add("Daily quests", "done", progress.CurrentQuestNumber + 1);
        _view.ShowQuestsPanel();
        _view.UpdateDailyQuest(quest, needAnimation, TextOf(quest, Math.Min(shownScore, goal), goal), canClaim: shownScore >= goal);
        _view.Localize($"{localization.Localize(Localization.Menu.DAILY)} {progress.CurrentQuestNumber + 1}/{quests.QuestsCount}");
    }

    private string TextOf(DailyQuestData quest, int shownScore, int goal)
    {
        var format = localization.Localize(quest.Localization) is { Length: > 0 } text ? text : quest.Localization;
        var weapon = quest.DailyQuestGoalType.FirstWeaponOf(kits.CurrentLvlWeaponTypes);
        return string.Format(CultureInfo.InvariantCulture, format, $"({shownScore}/{goal})", weapon is { } type ? localization.Localize(type.ToLocalizationWeaponKey()) : "");
    }
}

/// <summary>Pays for a quest.</summary>
public sealed class DailyQuestRewardController(HardCurrencyService gems, GlobalRewardsService rewards, ProfileService profile)
{
    /// <param name="startPosition">From where gems fly, in the world.</param>
    public void ClaimReward(CurrencyType currencyType, int count, Vector2 startPosition)
    {
        if (currencyType == CurrencyType.HardCurrency)
        {
            gems.AddWithoutVisual(count);
            gems.SpawnGemForQuest(startPosition, count);
        }
        else
        {
            var reward = new RewardData { CurrencyRewards = { new() { CurrencyType = currencyType, Count = count } } };
            rewards.ApplyReward(reward, HardCurrencyIncomePlaces.DailyQuestReward, PlaceType.Daily);
        }
        profile.AddExp(PlaceType.Daily);
    }
}
