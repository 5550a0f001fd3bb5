using Zorvel.Data;

namespace Zorvel.Modes.Loading;

/// <summary>Loads what a level needs before it is built. A level stays loaded until it is unloaded.</summary>
public interface ILevelLoadingService
{
    LevelLoadStatus IsLoaded(int currentLevelId);

    /// <summary>Those who ask for the same level share one load, and its failure. After a failure the next call starts anew.</summary>
    Task LoadLevel(LevelConfig levelConfig);

    void Unload(LevelConfig levelConfig);

    /// <summary>There from the call of <see cref="LoadLevel"/> on.</summary>
    LevelLoadingData GetLevelLoadingData(int levelId);
}
