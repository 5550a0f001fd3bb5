namespace Zorvel.Progress.Local;

/// <summary>The payments whose goods were in this device's save when the cloud's copy took its place. The note never leaves the device.</summary>
public sealed class DisplacedPayments(World world, IShopProgress shopProgress)
{
    private const string Key = "DisplacedPayments";

    private IEnumerable<string> Granted => shopProgress.Model.GrantedTransactions;

    private string[] Noted
    {
        get => world.Storage.GetText(Key).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            if (!value.SequenceEqual(Noted))
                world.Storage.Set(Key, string.Join('\n', value));
        }
    }

    /// <summary>To be called just before the save is replaced, in the same frame.</summary>
    public void NoteGranted() => Noted = [.. Noted.Union(Granted)];

    /// <summary>The store's ids of those that the save still lacks; the others are forgotten.</summary>
    public string[] StillMissing() => Noted = [.. Noted.Except(Granted)];
}
