namespace Zorvel.DevTools;

/// <summary>Sums up a battle for testers.</summary>
public interface IClassicSummaryBuilder
{
    void OnStageStarted(int stageIndex);

    void EnemyDied(string name);
}
