namespace Engine;

/// <summary>An asset that several hold, and what it needs to be seen and heard.</summary>
internal sealed class SharedAsset
{
    public int Users { get; set; }

    public required Task<(object Asset, IDisposable Holds)> Loading { get; set; }

    /// <summary>Gives back what it holds, as soon as that is there.</summary>
    public async Task Release()
    {
        await Task.WhenAny(Loading);
        if (Loading.IsCompletedSuccessfully)
            Loading.Result.Holds.Dispose();
    }
}
