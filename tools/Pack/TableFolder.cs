using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>The shipped tables as files; one list says which file holds which sheet.</summary>
public sealed class TableFolder : ISheetSource, ITableFiles
{
    private const string List = "sheets.csv";

    private readonly string _root;
    private readonly FlawList _flaws;
    private readonly Dictionary<string, Sheet> _read = [];
    private readonly Dictionary<ImportGoogleTableData, string> _names;

    public TableFolder(string root, FlawList flaws)
    {
        _root = Path.GetFullPath(root);
        _flaws = flaws;
        _names = Open(List).Rows.ToDictionary(
            row => new ImportGoogleTableData(row.Text("DOCUMENT"), row.Text("SHEET")),
            row => $"{row.Text("DOCUMENT")}/{row.Text("FILE")}");
    }

    public Task<Sheet> Read(ImportGoogleTableData address) =>
        _names.TryGetValue(address, out var name)
            ? Task.FromResult(Open(name))
            : throw new FormatException($"{List} names no file for sheet {address.SheetId} of {address.DocumentId}.");

    /// <summary>A sheet by its path in the folder, such as balance/weapons.csv.</summary>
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
            return new Sheet(File.ReadAllText(path), new FileFlaws(path, _flaws));
        _flaws.Add(new Flaw(path, 1, 1, "the table is missing"));
        return new Sheet("-");
    }
}
