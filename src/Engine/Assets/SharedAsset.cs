namespace Engine;

/// <summary>An asset that several hold, and what it needs to be seen and heard.</summary>
internal sealed class SharedAsset(Task<(object Asset, IDisposable Holds)> loading)
{
    public int Users { get; set; }

    public Task<(object Asset, IDisposable Holds)> Loading => loading;

    /// <summary>Gives back what it holds, as soon as that is there.</summary>
    public async Task Release()
    {
        if (!loading.IsFaulted)
            (await loading).Holds.Dispose();
    }
}
