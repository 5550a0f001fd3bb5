using Zorvel.Framework;

namespace Zorvel.Modes.Loading;

/// <summary>The loading of one level, asset by asset.</summary>
public sealed class LevelLoadingData(IReadOnlyList<AddressableLoadContainer> assets)
{
    private readonly Dictionary<AddressableLoadContainer, bool> _progress = assets.ToDictionary(static asset => asset, static _ => false);

    /// <summary>Once for every asset that came, just before it counts as loaded.</summary>
    public event Action? ItemLoaded;

    public IReadOnlyDictionary<AddressableLoadContainer, bool> Progress => _progress;

    public bool IsLoaded => _progress.Values.All(static isLoaded => isLoaded);

    /// <summary>What everybody awaits who wants the level.</summary>
    internal Task Loading { get; set; } = Task.CompletedTask;

    internal async Task LoadAll() => await Task.WhenAll(assets.Select(LoadElement));

    internal void Release()
    {
        foreach (var asset in assets)
            asset.CleanUp();
    }

    private async Task LoadElement(AddressableLoadContainer asset)
    {
        await asset.Load();
        ItemLoaded?.Invoke();
        _progress[asset] = true;
    }
}
