using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Framework.Logging;
using Zorvel.Services.Audio;

namespace Zorvel.Modes.Loading;

/// <inheritdoc/>
public sealed class LevelLoadingService(SoundConfigProvider sounds) : ILevelLoadingService
{
    private readonly Dictionary<int, LevelLoadingData> _levelLoadedState = [];

    public LevelLoadStatus IsLoaded(int currentLevelId) =>
        !_levelLoadedState.TryGetValue(currentLevelId, out var data) ? LevelLoadStatus.NotStartedLoad
        : data.IsLoaded ? LevelLoadStatus.Loaded
        : LevelLoadStatus.Loading;

    public Task LoadLevel(LevelConfig levelConfig)
    {
        if (_levelLoadedState.TryGetValue(levelConfig.Id, out var known))
            return known.Loading;
        var data = new LevelLoadingData([.. levelConfig.CollectAssetReferences(), .. GetSoundsFrom(levelConfig)]);
        _levelLoadedState.Add(levelConfig.Id, data);
        return data.Loading = Load(levelConfig, data);
    }

    /// <summary>Gives back exactly what the load took.</summary>
    public void Unload(LevelConfig levelConfig)
    {
        if (_levelLoadedState.Remove(levelConfig.Id, out var data))
            data.Release();
    }

    public LevelLoadingData GetLevelLoadingData(int levelId) => _levelLoadedState[levelId];

    private async Task Load(LevelConfig levelConfig, LevelLoadingData data)
    {
        try
        {
            await data.LoadAll();
        }
        catch (Exception error)
        {
            Log.Assets.Error("Failed to load level", error);
            // One that was given up meanwhile must not take away a newer load of the same level.
            if (_levelLoadedState.GetValueOrDefault(levelConfig.Id) == data)
                Unload(levelConfig);
            throw;
        }
    }

    private IEnumerable<AddressableLoadContainerAudio> GetSoundsFrom(LevelConfig levelConfig) =>
        new[] { levelConfig.AmbientMusic, levelConfig.ThemeMusic }
            .Where(static music => music != MusicSoundType.None)
            .Select(music => sounds.Get(music)?.AudioClip)
            .OfType<string>()
            .Distinct()
            .Select(static clip => new AddressableLoadContainerAudio(new AssetReference<SoundClip>(clip)));
}
