using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;

namespace Zorvel.Meta.Profile;

/// <summary>The experience and level of the player's profile. While the feature is off, nothing is added and all amounts are 0.</summary>
public sealed class ProfileService(
    IConfigService configService, ProfileConfigService config, ICommonProgress commonProgress, GeneralProgressService generalProgressService,
    ILevelStages stages, AnalyticsService analyticsService, ProfileRewards rewards, IExpRewardViewController rewardView)
    : IExperience, IInitializable, IDisposable
{
    private const int CurrentLevel = -1;
    private const int NamedStages = 5;

    private int _earnedExpOnLevel;

    /// <summary>Before the level rises.</summary>
    public event Action? OnExpAdded;

    /// <summary>Once for all levels that one addition has brought, with the level before and after.</summary>
    public event Action<PlaceType, int, int>? OnProfileLevelUp;

    private bool IsOn => configService.ExpEnabled;

    public void Initialize() => stages.OnStageCompleted += OnStageCompleted;

    public void Dispose() => stages.OnStageCompleted -= OnStageCompleted;

    /// <summary>The level ends with the first point beyond it.</summary>
    public int GetExpForLevelUp(int profileLevel = CurrentLevel) =>
        IsOn ? config.GetThreshold(profileLevel == CurrentLevel ? commonProgress.GetProfileLevel() : profileLevel) : 0;

    public int AddExp(PlaceType placeType, int count = 0)
    {
        if (!IsOn)
            return 0;
        if (count <= 0)
            count = GetExpForPlace(placeType);
        if (placeType.IsBattle())
            _earnedExpOnLevel = int.CreateSaturating((long)_earnedExpOnLevel + count);
        commonProgress.SetExpCount(int.CreateSaturating((long)commonProgress.GetExpCount() + count));
        OnExpAdded?.Invoke();
        RaiseLevel(placeType);
        return count;
    }

    /// <summary>Adds what the place gives and lets the number rise.</summary>
    public Task AddExpWithVisual(PlaceType placeType) =>
        IsOn && placeType != PlaceType.None ? rewardView.Show(AddExp(placeType)) : Task.CompletedTask;

    /// <summary>What the player gets for leaving the levels from one to just below the other, or the one level if both are the same.</summary>
    public RewardData GetRewards(int from, int to) => rewards.Of(Enumerable.Range(from, Math.Max(to - from, 1)));

    /// <summary>What a place gives, without giving it.</summary>
    public int GetExpForPlace(PlaceType placeType)
    {
        if (!IsOn)
            return 0;
        var source = config.GetSource(placeType);
        return int.CreateSaturating((double)source.ExpCount * MathF.Truncate(MathF.Pow(BaseOf(placeType), source.BaseCoef)));
    }

    /// <summary>What battles have brought since the last question.</summary>
    public int GetExpToShowAfterLevel()
    {
        var earned = _earnedExpOnLevel;
        _earnedExpOnLevel = 0;
        return earned;
    }

    private int BaseOf(PlaceType place) =>
        place.IsClassicBattle() ? commonProgress.GetProfileLevel()
        : place == PlaceType.Boss ? generalProgressService.BossLevelShowNumber
        : generalProgressService.LevelShowNumber;

    private void RaiseLevel(PlaceType place)
    {
        var from = commonProgress.GetProfileLevel();
        var (level, exp) = (from, commonProgress.GetExpCount());
        while (exp > config.GetThreshold(level))
            exp -= config.GetThreshold(level++);
        if (level == from)
            return;

        commonProgress.SetExpCount(exp);
        commonProgress.SetProfileLevel(level);
        analyticsService.TrackProfileLevelUp(level, place.ToString());
        OnProfileLevelUp?.Invoke(place, from, level);
    }

    private void OnStageCompleted(int stageIndex) => AddExp(PlaceType.Stage_1 + (stageIndex is >= 0 and < NamedStages ? stageIndex : 0));
}

/// <summary>How the sources of experience differ.</summary>
internal static class PlaceTypeExtensions
{
    public static bool IsClassicBattle(this PlaceType place) => place is PlaceType.Level or (>= PlaceType.Stage_1 and <= PlaceType.Stage_5);

    public static bool IsBattle(this PlaceType place) => place.IsClassicBattle() || place == PlaceType.Boss;

    /// <summary>The player is busy with something that a popup would break into.</summary>
    public static bool DefersLevelUp(this PlaceType place) => place.IsBattle() || place is PlaceType.Daily or PlaceType.Portal;
}

/// <summary>Binds the profile's experience for one mode, so that nothing of it outlives the scene whose services it uses.</summary>
/// <param name="expRewardElementView">The number that rises where experience is gained.</param>
public sealed class ProfileInstaller(Template expRewardElementView) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<ProfileConfigService>();
        container.Bind<ProfileRewards>();
        container.Bind<ProfileService>();
        container.Bind<ExpRewardViewController>().With(expRewardElementView);
        container.Bind<ExpPopupController>();
        container.Bind<ExpPopupService>();
        container.Bind<ExpFlight>();
    }
}
