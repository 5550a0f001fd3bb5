using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>The shipped tables as files, each in the folder of its document.</summary>
public sealed class TableFolder(string root, FlawList flaws) : ISheetSource, ITableFiles
{
    private readonly string _root = Path.GetFullPath(root);
    private readonly Dictionary<string, Sheet> _read = [];

    /// <summary>All that were read, by their paths.</summary>
    public IReadOnlyDictionary<string, Sheet> Sheets => _read;

    public Task<Sheet> Read(ImportGoogleTableData address) => Task.FromResult(Open($"{address.DocumentId}/{address.File}"));

    /// <summary>A sheet by its path in the folder, such as balance/weapon-evolutions.csv.</summary>
    public Sheet Open(string name)
    {
        if (!_read.TryGetValue(name, out var sheet))
            _read[name] = sheet = ReadFile(PathOf(name));
        return sheet;
    }

    public string PathOf(string name) => Path.Combine(_root, name.Replace('/', Path.DirectorySeparatorChar));

    private Sheet ReadFile(string path)
    {
        if (File.Exists(path))
            return new Sheet(File.ReadAllText(path), new FileFlaws(path, flaws));
        flaws.Add(new Flaw(path, 1, 1, "the table is missing"));
        return new Sheet("-");
    }
}
