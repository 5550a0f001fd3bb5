using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Zorvel.Desktop.Store;

/// <summary>The store's own record of all purchases, in a file apart from the save. A change is on the disk before it counts.</summary>
/// <param name="file">Without one, it is kept for this run only.</param>
public sealed class Ledger(string? file)
{
    public const string FileName = "store-ledger.json";

    [JsonConverter(typeof(StringEnumConverter))]
    public enum State
    {
        Pending,
        Paid,
        Closed,
    }

    public IReadOnlyList<Entry> Entries { get; private set; } = [];

    /// <summary>False if the file was damaged: it is put aside then, for whoever wants to look into it.</summary>
    public bool Read()
    {
        if (!File.Exists(file))
            return true;
        try
        {
            var entries = JsonConvert.DeserializeObject<Entry?[]>(File.ReadAllText(file)) ?? [];
            Entries = [.. entries.OfType<Entry>().Where(static entry => entry is { Transaction: not null, Product: not null })];
            return true;
        }
        catch (JsonException)
        {
            File.Move(file, file + ".damaged", overwrite: true);
            return false;
        }
    }

    /// <summary>It takes the place of what was known of its transaction.</summary>
    public void Enter(Entry entry)
    {
        Entry[] entries = [.. Entries.Where(other => other.Transaction != entry.Transaction), entry];
        if (file != null)
            PrivateFile.Replace(file, stream => stream.Write(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(entries, Formatting.Indented))));
        Entries = entries;
    }

    public sealed record Entry(string Transaction, string Product, State State);
}
