using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Zorvel.Desktop.Store;

/// <summary>The store's own record of all purchases, in a file apart from the save. A change is on the disk before it counts.</summary>
/// <param name="folder">Without one, it is kept for this run only.</param>
public sealed class Ledger(DataFolder folder)
{
    public const string FileName = "store-ledger.json";

    private readonly Lock _turn = new();
    private readonly SparedFile? _file = folder.FileOf(FileName, static text => Parse(text) != null);

    [JsonConverter(typeof(StringEnumConverter))]
    public enum State
    {
        Pending,
        Paid,
        Closed,
    }

    public IReadOnlyList<Entry> Entries { get; private set; } = [];

    /// <summary>False if both copies were damaged; they are kept for whoever wants to look into them.</summary>
    /// <exception cref="IOException">They cannot be read now.</exception>
    public bool Read()
    {
        var condition = _file?.Read();
        if (condition == FileCondition.Unreadable)
            throw new UnreadFileException($"The disk does not give out {FileName}.");
        if (_file?.Text is { } text)
            Entries = [.. Parse(text)!.OfType<Entry>().Where(static entry => entry is { Transaction: not null, Product: not null })];
        if (condition != FileCondition.Damaged)
            return true;
        // Else the next start would find them again.
        TryWrite();
        return false;
    }

    /// <summary>It takes the place of what was known of its transaction.</summary>
    public void Enter(Entry entry)
    {
        lock (_turn)
        {
            Entry[] entries = [.. Entries.Where(other => other.Transaction != entry.Transaction), entry];
            try
            {
                Write(entries);
            }
            catch
            {
                // What could not be written twice may stand there once, and would count at the next start.
                TryWrite();
                throw;
            }
            Entries = entries;
        }
    }

    private void Write(IEnumerable<Entry> entries) => _file?.Write(JsonConvert.SerializeObject(entries, Formatting.Indented));

    private void TryWrite()
    {
        try
        {
            Write(Entries);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    private static Entry?[]? Parse(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<Entry?[]>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public sealed record Entry(string Transaction, string Product, State State);
}
