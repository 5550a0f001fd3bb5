/*
 * Runs the bubbles of one attempt after another. Reset starts an attempt with a fresh token, a
 * full list of boosters and a new allowance. Update then either looks for a booster that can come
 * or waits for the shown one's machine to finish, after which LetGo counts it and starts the
 * pause. Force skips the conditions and takes the first booster left.
 */
using Zorvel.Config;
using Zorvel.Framework.Logging;
using Zorvel.Framework.States;
using Zorvel.Meta.Checkpoint;
using Zorvel.Offers.NoAds;
using Zorvel.Services;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Decides when the next bubble comes: one at a time, with a pause after each, as long as the attempt may use any.</summary>
public sealed class BubbleBoostersTimingObserver(
    World world, IConfigService configService, NoAdsPremiumService noAdsPremiumService, GeneralProgressService generalProgressService,
    ICheckpointService checkpointService) : IUpdatableState
{
    private readonly BubbleAllowance _allowance = new(configService.BubbleBoosterConfig);
    /// <summary>
    /// The full set, kept untouched: LetGo removes used boosters from the copy in _boosters, and
    /// Reset fills that copy again from here.
    /// </summary>
    private IReadOnlyList<BubbleBooster> _referenceBoosters = [];
    private List<BubbleBooster> _boosters = [];
    /// <summary>
    /// Null while no bubble is shown; this is what keeps it to one at a time.
    /// </summary>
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
        // Cancelled before it is replaced, so a machine of the old attempt sees its end, and a
        // reward that arrives late has no effect.
        _attempt.Cancel();
        _attempt = new();
        _boosters = [.. _referenceBoosters];
        // Each call adds to the allowance's history, so an extra Reset also shifts the later
        // draws.
        _maxActivationsCounter = _allowance.Next(noAdsPremiumService.IsActive());
        _activationsCounter = 0;
        TakeAway();
        _delayEnd = 0;
    }

    /// <summary>Brings the next bubble whatever the rules say, in place of a shown one.</summary>
    public void Force()
    {
        TakeAway();
        // When all boosters of the attempt are used up this is null, and no bubble comes.
        Activate(_boosters.FirstOrDefault());
    }

    /// <summary>Behind the offer of a checkpoint nobody would see a bubble.</summary>
    public void Update()
    {
        if (MinimumLevelNotReached || MaxActivationsReached || DelayBetweenBoosters || checkpointService.IsOffering)
            return;
        // The pattern fails only on null, so the else branch has both values. A bubble that is let
        // go is not replaced in the same update.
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
        // Stopping here counts no use and starts no pause, unlike LetGo.
        _active?.Machine.StopMachine();
        _active = null;
    }

    private void LetGo(BubbleBooster booster, bool wasUsed)
    {
        // Only a used bubble counts and leaves the list. One that ran out of time stays and may be
        // offered again in the same attempt.
        if (wasUsed)
        {
            _activationsCounter++;
            _boosters.Remove(booster);
            Log.BubbleBooster.Debug($"Boosters {booster} was activated. Activations count {_activationsCounter}. Max activations {_maxActivationsCounter}");
        }
        // The pause follows used and unused bubbles alike, in real time: let go at 100 with a
        // delay of 20, the next can come from 120 on.
        _delayEnd = world.Clock.RealTime + configService.BubbleBoosterConfig.DelayBetweenBoosterShow;
        _active = null;
    }
}
