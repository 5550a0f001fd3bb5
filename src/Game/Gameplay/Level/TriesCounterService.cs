namespace Zorvel.Gameplay.Level;

/// <summary>Counts how many lost attempts at a level reached each of its stages. It forgets them with the program's end.</summary>
public sealed class TriesCounterService
{
    private readonly List<int> _triesCountByStageIndex = [];

    public int GetTryIndex(int stageIndex) => stageIndex < _triesCountByStageIndex.Count ? _triesCountByStageIndex[stageIndex] : 0;

    /// <param name="stageIndex">Where the attempt was lost.</param>
    public void AddTriesCount(int stageIndex)
    {
        while (_triesCountByStageIndex.Count <= stageIndex)
            _triesCountByStageIndex.Add(0);
        for (var i = 0; i <= stageIndex; i++)
            _triesCountByStageIndex[i]++;
    }

    /// <summary>After a won level.</summary>
    public void Reset() => _triesCountByStageIndex.Clear();
}
