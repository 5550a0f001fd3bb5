using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Balance;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Gameplay;

public sealed class LevelProgressTests : IDisposable
{
    private readonly ServiceBench _bench = new();
    private readonly LevelProgressService _progress;

    public LevelProgressTests()
    {
        _progress = _bench.Container.Create<LevelProgressService>(new ClassicSummaryBuilderEmpty());
        _progress.SetLevel(new LevelTimeline { StageDatas = [new StageData(), new StageData { Distance = 50 }] }, stages: 2);
    }

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void A_stage_is_passed_beyond_its_length_and_steps_back_or_while_it_rests_do_not_count()
    {
        var passed = 0;
        _progress.OnStageDistancePassed += () => passed++;
        _progress.StartNewStage();
        _progress.AddPassedDistance(15);
        _progress.AddPassedDistance(-5);
        _progress.PauseProgress();
        _progress.AddPassedDistance(100);
        _progress.ResumeProgress();
        Assert.Equal((0.5f, 0.25f, 0), (_progress.StageProgress, _progress.LevelProgress, passed));

        _progress.AddPassedDistance(15);
        Assert.Equal((1, 0), (_progress.StageProgress, passed));
        _progress.AddPassedDistance(0.1f);
        Assert.Equal((1, 1), (_progress.StageProgress, passed));

        _progress.SetNextStage();
        _progress.StartNewStage();
        _progress.AddPassedDistance(25);
        Assert.Equal((1, 0.5f, 0.75f), (_progress.CurrentStageIndex, _progress.StageProgress, _progress.LevelProgress));
        _progress.SetNextStage();
        Assert.Equal((1, 1, true), (_progress.CurrentStageIndex, _progress.CompletedStageIndex, _progress.IsLastStageNow));
    }
}
