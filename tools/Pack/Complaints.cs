using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>
/// Puts broken rules at their places. A table that could not be read whole gets none: they would only follow from that.
/// </summary>
public sealed class Complaints(TableFolder folder, FlawList flaws, ContentFiles content)
{
    private readonly HashSet<string> _unread = flaws.Files();

    public ContentFiles Content => content;

    /// <summary>About a cell, by the number of its row from 0.</summary>
    public void Cell(string file, int index, string column, string reason)
    {
        var sheet = folder.Open(file);
        var line = index < sheet.Rows.Count ? sheet.Rows[index].Line : sheet.LastLine;
        Add(file, line, sheet.ColumnOf(column), reason);
    }

    /// <summary>About any cell of any table, by what is wrong with its text.</summary>
    public void Cells(Func<string, IEnumerable<string>> reasonsFor)
    {
        var flawed = from sheet in folder.Sheets
                     from row in sheet.Value.Rows.Index()
                     from cell in row.Item.Cells
                     from reason in reasonsFor(cell.Value)
                     select (sheet.Key, row.Index, Column: cell.Key, reason);
        foreach (var (file, index, column, reason) in flawed)
            Cell(file, index, column, reason);
    }

    /// <summary>About the value of a parameter.</summary>
    public void Parameter(string file, string name, string reason) =>
        Cell(file, Math.Max(IndexOf(file, "PARAM_NAME", name), 0), "PARAM_NAME", $"{name}: {reason}");

    /// <summary>About something that the table lacks.</summary>
    public void Table(string file, string reason) => Add(file, 1, 1, reason);

    /// <summary>About a place in a file that a table points to, such as a drawing.</summary>
    public void ContentFile(string file, int line, int column, string reason) =>
        flaws.Add(new Flaw(Path.GetFullPath(folder.PathOf($"../{file}")), line, column, reason));

    public SheetRow Row(string file, int index) => folder.Open(file).Rows[index];

    public IEnumerable<string> Texts(string file, string column) => folder.Open(file).Rows.Select(row => row.Text(column));

    public IEnumerable<int> Numbers(string file, string column) => folder.Open(file).Rows.Select(row => row.Int(column));

    public int IndexOf(string file, string column, string text) => Texts(file, column).ToList().IndexOf(text);

    private void Add(string file, int line, int column, string reason)
    {
        var path = folder.PathOf(file);
        if (!_unread.Contains(path))
            flaws.Add(new Flaw(path, line, column, reason));
    }
}

/// <summary>What the tables point to: drawings, tunes and texts.</summary>
/// <param name="read">Gives a file by its path in the content, such as Texts/English.txt, or null.</param>
public sealed class ContentFiles(Func<string, string?> read)
{
    public static ContentFiles In(string folder) =>
        new(file => Path.Combine(folder, file) is var path && File.Exists(path) ? File.ReadAllText(path) : null);

    public string? Read(string file) => read(file);

    /// <summary>By folder and name, such as worlds/farm/sky; it may be another drawing in other colours.</summary>
    public bool HasDrawing(string name) => (read($"Drawings/{name}.svg") ?? read($"Drawings/{name}.dye")) != null;

    /// <summary>In English; no other language lacks what stands there.</summary>
    public bool HasText(string key) => read("Texts/English.txt")?.Contains($"\n{key} = ") == true;
}
