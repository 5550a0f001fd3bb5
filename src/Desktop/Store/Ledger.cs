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

    /// <summary>A damaged file is put aside, for whoever wants to look into it.</summary>
    /// <exception cref="JsonException">It was damaged.</exception>
    public void Read()
    {
        if (!File.Exists(file))
            return;
        try
        {
            Entries = [.. JsonConvert.DeserializeObject<Entry?[]>(File.ReadAllText(file))?.OfType<Entry>() ?? []];
        }
        catch (JsonException)
        {
            File.Move(file, file + ".damaged", overwrite: true);
            throw;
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
