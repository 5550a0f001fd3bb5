using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Framework.States;
using Zorvel.Meta.Checkpoint;
using Zorvel.Services;
using Zorvel.Services.Ads;

namespace Zorvel.Offers.Bubbles;

/// <summary>Decides when the next bubble comes: one at a time, with a pause after each, as long as the attempt may use any.</summary>
public sealed class BubbleBoostersTimingObserver(
    World world, IConfigService configService, NoAdsPremiumService noAdsPremiumService, GeneralProgressService generalProgressService,
    ICheckpointService checkpointService) : IUpdatableState
{
    private readonly BubbleAllowance _allowance = new(configService.BubbleBoosterConfig);
    private IReadOnlyList<BubbleBooster> _referenceBoosters = [];
    private List<BubbleBooster> _boosters = [];
    private (BubbleBooster Booster, BubbleBoosterStateMachine Machine)? _active;
    private CancellationTokenSource _attempt = new();
    private int _maxActivationsCounter;
    private int _activationsCounter;
    private float _delayEnd;

    private bool MinimumLevelNotReached => generalProgressService.LevelShowNumber == 1;

    private bool MaxActivationsReached => _activationsCounter >= _maxActivationsCounter;

    private bool DelayBetweenBoosters => world.Clock.RealTime < _delayEnd;

    /// <param name="boosters">Where several could come, the first one does.</param>
    public void Initialize(IReadOnlyList<BubbleBooster> boosters)
    {
        _referenceBoosters = boosters;
        Reset();
    }

    public void Reset()
    {
        _attempt.Cancel();
        _attempt = new();
        _boosters = [.. _referenceBoosters];
        _maxActivationsCounter = _allowance.Next(noAdsPremiumService.IsActive());
        _activationsCounter = 0;
        TakeAway();
        _delayEnd = 0;
    }

    /// <summary>Brings the next bubble whatever the rules say, in place of a shown one.</summary>
    public void Force()
    {
        TakeAway();
        Activate(_boosters.FirstOrDefault());
    }

    /// <summary>Behind the offer of a checkpoint nobody would see a bubble.</summary>
    public void Update()
    {
        if (MinimumLevelNotReached || MaxActivationsReached || DelayBetweenBoosters || checkpointService.IsOffering)
            return;
        if (_active is not var (booster, machine))
            Activate(_boosters.Find(static booster => booster.CanActivate()));
        else if (machine.NeedToDispose)
            LetGo(booster, machine.BoosterWasActivated);
    }

    private void Activate(BubbleBooster? booster)
    {
        if (booster != null)
            _active = (booster, booster.Activate(_attempt.Token));
    }

    private void TakeAway()
    {
        _active?.Machine.StopMachine();
        _active = null;
    }

    private void LetGo(BubbleBooster booster, bool wasUsed)
    {
        if (wasUsed)
        {
            _activationsCounter++;
            _boosters.Remove(booster);
            Log.BubbleBooster.Debug($"Boosters {booster} was activated. Activations count {_activationsCounter}. Max activations {_maxActivationsCounter}");
        }
        _delayEnd = world.Clock.RealTime + configService.BubbleBoosterConfig.DelayBetweenBoosterShow;
        _active = null;
    }
}

/// <summary>How many bubbles each attempt may use: by chance, but neither none nor some for too long.</summary>
public sealed class BubbleAllowance(BubbleBoosterConfig config)
{
    private readonly List<int> _boostersCount = [];

    public int Next(bool isPremium)
    {
        var (zeros, most) = isPremium
            ? (config.ZeroBoosterCountCheck_NoAds, config.MaxBoosterForAttempt_NoAds)
            : (config.ZeroBoosterCountCheck, config.MaxBoosterForAttempt);
        var count = IsOverdue(zeros) ? most : RandomExtensions.GetRandom(0, most);
        if (NeedsBreak(config.BoosterBomb_CanBeBombsInARow))
            count = 0;
        _boostersCount.Add(count);
        Log.BubbleBooster.Debug($"Boosters this run {count}");
        return count;
    }

    private bool IsOverdue(int attempts)
    {
        if (_boostersCount.Count <= attempts)
            return false;
        var latest = _boostersCount.TakeLast(attempts).ToList();
        Log.BubbleBooster.Debug($"Last {attempts} booster count array {string.Concat(latest.Select(static count => $"{count} "))}");
        return latest.TrueForAll(static count => count == 0);
    }

    private bool NeedsBreak(int attempts) => _boostersCount.Count >= attempts && _boostersCount.TakeLast(attempts).All(static count => count != 0);
}
