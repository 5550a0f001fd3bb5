namespace Engine;

/// <summary>An asset that several hold, and what it needs to be seen and heard.</summary>
internal sealed class SharedAsset(Task<(object Asset, IDisposable Holds)> loading)
{
    public int Users { get; set; }

    public Task<(object Asset, IDisposable Holds)> Loading => loading;

    public void Release()
    {
        if (loading.IsCompletedSuccessfully)
            loading.Result.Holds.Dispose();
    }
}
