/*
 * Builds the observer that times the bubbles and connects it to the update loop. Initialize must
 * come first, as the other methods use the observer it creates.
 */
using Zorvel.Config;
using Zorvel.Services.Updates;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <inheritdoc/>
public sealed class BubbleBoosterService(Container container, IConfigService configService, IUpdateRunnerService updateRunner) : IBubbleBoosterService
{
    private BubbleBoostersTimingObserver _observer = null!;

    public void Initialize()
    {
        var config = configService.BubbleBoosterConfig;
        _observer = container.Create<BubbleBoostersTimingObserver>();
        // Bombs stand before heals, and the observer takes the first that can come, so a bomb wins
        // when both could.
        _observer.Initialize([.. Create<BubbleBoosterBomb>(config.BoosterBomb_AmountInAttempt), .. Create<BubbleBoosterHeal>(config.BoosterHeal_AmountInAttempt)]);
    }

    public void Subscribe() => updateRunner.Subscribe(_observer);

    public void UnSubscribe()
    {
        updateRunner.UnSubscribe(_observer);
        // Ends the attempt and already draws the allowance for the next one.
        _observer.Reset();
    }

    public void Force() => _observer.Force();

    private IEnumerable<BubbleBooster> Create<T>(int count) where T : BubbleBooster => Enumerable.Range(0, count).Select(_ => container.Create<T>());
}
