using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Zorvel.Pack;

/// <summary>A drawing as text, to look at what is noted in it and to complain with its line.</summary>
internal sealed class DrawingFile(string file, XElement root, Complaints complaints)
{
    private const string Prefix = "data-";

    /// <summary>None for one that is missing, cannot be read or is only another one's dye.</summary>
    public static DrawingFile? Open(string name, Complaints complaints)
    {
        var file = $"Drawings/{name}.svg";
        try
        {
            return complaints.Content.Read(file) is { } text ? new DrawingFile(file, XElement.Parse(text, LoadOptions.SetLineInfo), complaints) : null;
        }
        catch (XmlException error)
        {
            complaints.ContentFile(file, error.LineNumber, error.LinePosition, error.Message);
            return null;
        }
    }

    public bool Has(string note) => root.Attribute(Prefix + note) != null;

    public string[] Words(string note) => WordsOf(root.Attribute(Prefix + note));

    /// <summary>The names of groups begin with that of their drawing.</summary>
    public string IdOf(string part) => $"{Path.GetFileNameWithoutExtension(file)}-{part}";

    public bool HasPart(string name) => HasId(IdOf(name));

    public void Complain(string reason) => Complain(root, reason);

    public void Need(params string[] notes)
    {
        foreach (var note in notes.Where(note => !Has(note)))
            Complain($"{Prefix}{note} is missing");
    }

    public void CheckNumbers(IEnumerable<(string Note, int Count)> notes)
    {
        foreach (var (note, count) in notes)
        {
            foreach (var value in All(note).Where(value => WordsOf(value) is var words && (words.Length != count || !words.All(IsNumber))))
                Complain(value, $"{value.Name} takes {count} number(s), not '{value.Value}'");
        }
    }

    public void CheckColors(Func<string, bool> isColor)
    {
        var notes = root.Attributes().Where(value => value.Name.LocalName.StartsWith(Prefix, StringComparison.Ordinal) && isColor(value.Name.LocalName[Prefix.Length..]));
        foreach (var value in notes.Where(value => !Engine.Color.TryHex(value.Value, out _)))
            Complain(value, $"'{value.Value}' is no colour");
    }

    /// <param name="whole">The drawing whose groups carry those of this one.</param>
    public void CheckParents(DrawingFile whole)
    {
        foreach (var parent in All("parent").Where(parent => !whole.HasId(parent.Value)))
            Complain(parent, $"there is no group {parent.Value}");
    }

    private static string[] WordsOf(XAttribute? value) => value?.Value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries) ?? [];

    private static bool IsNumber(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out _);

    private bool HasId(string id) => root.Descendants().Attributes("id").Any(value => value.Value == id);

    private IEnumerable<XAttribute> All(string note) => root.DescendantsAndSelf().Attributes(Prefix + note);

    private void Complain(IXmlLineInfo place, string reason) => complaints.ContentFile(file, place.LineNumber, place.LinePosition, reason);
}
