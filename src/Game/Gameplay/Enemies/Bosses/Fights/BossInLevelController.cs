/*
 * Runs the end of a level as one cancellable sequence: a timed wave, a wait until the field is
 * empty, the boss's entrance, then the escort if the stage has one. Start returns that sequence as
 * a task, and its token source stays in _cts until CallOff or Stop cancels it. The boss's death
 * leads through OnBossDied, which stops the fight before it reports completion.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The fight that ends a classic level: a last wave, and once that is beaten the boss, perhaps with an escort.</summary>
public sealed class BossInLevelController(
    Container container, World world, BossFactory bossFactory, GeneralProgressService generalProgressService, IAudioService audioService)
    : BossFightController(container, bossFactory)
{
    /// <summary>
    /// An upper bound, not a duration: BringBoss ends the protection by hand once he is ready.
    /// </summary>
    private const float LongestEntrance = 999;
    private const float SecondsBeforeFade = 2;
    private const float FadeSeconds = 2;

    private CancellationTokenSource? _cts;

    /// <summary>He has just set out.</summary>
    public event Action<BaseBoss>? OnBossCame;

    protected override int StageIndexForEnemiesPower => 3;

    /// <summary>Ends when the boss is ready; cancelled if the fight is called off before.</summary>
    public override Task Start()
    {
        // Thrown straight at the caller, since this method is not async and no task exists yet.
        var stage = Level.LevelTimeline.BossStage ?? throw new InvalidOperationException("The level has no boss.");
        _cts = new CancellationTokenSource();
        return Run(stage, _cts.Token);
    }

    public override IReadOnlyList<Healthable> GetAllEnemiesList() => Roster.With(ReadyBoss);

    /// <summary>Nobody comes any more; those who are there stay.</summary>
    public void CallOff()
    {
        _cts?.Cancel();
        // Cleared so that a second call, such as Stop after CallOff, has nothing left to cancel.
        _cts = null;
        Timeline.StopUpdate();
    }

    public override void Stop()
    {
        CallOff();
        base.Stop();
    }

    private async Task Run(BossStage stage, CancellationToken token)
    {
        Timeline.StartStage(stage.PreBossStageData);
        await world.Waits.Seconds(stage.PreBossSpawnTime, token);
        Timeline.StopUpdate();
        // The timeline is stopped first, or its new arrivals could keep the list from emptying.
        await world.Waits.Until(() => EnemiesList.Count == 0, token);
        await BringBoss(stage.BossLevelConfig.BossConfig, token);
        if (stage.BossStageData is { } escort)
            Timeline.StartStage(escort);
    }

    private async Task BringBoss(BossConfig config, CancellationToken token)
    {
        var boss = SpawnBoss(config, generalProgressService.LevelShowNumber, receivedDamage: 0);
        boss.OnDied += () => OnBossDied(boss);
        audioService.PlayThemeMusic(MusicSoundType.BossFightInLevel, isLocalAsset: true, needFade: false);
        world.Events.Add(boss.Node.Name, "comes");
        OnBossCame?.Invoke(boss);
        var protection = boss.Get<InvulnerabilityHandler>();
        protection?.StartInvulnerability(LongestEntrance);
        await world.Waits.Until(() => boss.IsReady, token);
        protection?.ResetInvulnerability();
    }

    private void OnBossDied(BaseBoss boss)
    {
        Roster.KillAll();
        Stop();
        // Stop has just cancelled the fight's token, so the fade waits on the boss's own. It is
        // not awaited: completion is reported at once, while he lies for 2 s and then fades for 2
        // s.
        DeathFlow(boss).Forget();
        OnCompleteAction?.Invoke();
    }

    private async Task DeathFlow(BaseBoss boss)
    {
        await world.Waits.Seconds(SecondsBeforeFade, boss.DestroyToken);
        boss.FadeAway(FadeSeconds);
    }
}
