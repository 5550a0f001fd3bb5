using Zorvel.Config;
using Zorvel.Services;

namespace Zorvel.Offers.Bubbles;

/// <summary>Lets bubbles float into a classic battle: a bomb or a heal for a video.</summary>
public interface IBubbleBoosterService
{
    /// <summary>Makes the bubbles of the scene.</summary>
    void Initialize();

    /// <summary>From now on they may come.</summary>
    void Subscribe();

    /// <summary>Takes a shown bubble away and prepares the next attempt.</summary>
    void UnSubscribe();

    /// <summary>For testers: the first unused bubble comes now, whatever the rules say, in place of a shown one.</summary>
    void Force();
}

/// <inheritdoc/>
public sealed class BubbleBoosterService(Container container, IConfigService configService, IUpdateRunnerService updateRunner) : IBubbleBoosterService
{
    private BubbleBoostersTimingObserver _observer = null!;

    public void Initialize()
    {
        var config = configService.BubbleBoosterConfig;
        _observer = container.Create<BubbleBoostersTimingObserver>();
        _observer.Initialize([.. Create<BubbleBoosterBomb>(config.BoosterBomb_AmountInAttempt), .. Create<BubbleBoosterHeal>(config.BoosterHeal_AmountInAttempt)]);
    }

    public void Subscribe() => updateRunner.Subscribe(_observer);

    public void UnSubscribe()
    {
        updateRunner.UnSubscribe(_observer);
        _observer.Reset();
    }

    public void Force() => _observer.Force();

    private IEnumerable<BubbleBooster> Create<T>(int count) where T : BubbleBooster => Enumerable.Range(0, count).Select(_ => container.Create<T>());
}
