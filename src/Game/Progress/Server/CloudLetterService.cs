namespace Zorvel.Progress.Server;

/// <summary>The server's letters as they are without a connection: there are none.</summary>
public sealed class CloudLetterService : ICloudLetterService
{
    public event Action? OnDataUpdated
    {
        add { }
        remove { }
    }

    public bool IsInitialized => false;

    public bool HasUnclaimedLetters => false;

    public IReadOnlyList<LetterData> Letters => [];

    public Task RetrieveLetters() => Task.CompletedTask;

    public Task ClaimLetter(LetterData letterData) => Task.CompletedTask;
}
