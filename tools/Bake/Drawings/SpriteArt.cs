using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Engine.Baking;

/// <summary>What one sprite shows: shapes of an SVG file inside the groups around them.</summary>
internal sealed partial class SpriteArt(XElement root, SKRect area, IReadOnlyList<XElement> groups, IReadOnlyList<XElement> shapes)
{
    /// <summary>Skia's own picture of the art, as it stores it.</summary>
    public byte[] ToPicture()
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(ToSvg()) ?? throw new FormatException("It cannot be read as SVG.");
        using var data = picture.Serialize();
        return data.ToArray();
    }

    private string ToSvg()
    {
        var content = shapes.Select(shape => new XElement(shape)).ToArray<object>();
        foreach (var group in groups.Reverse())
            content = [new XElement(group.Name, group.Attributes().Where(a => a.Name.LocalName is not ("id" or "display")), content)];
        var inherited = root.Attributes().Where(a => a.Name.LocalName.StartsWith("fill", StringComparison.Ordinal) || a.Name.LocalName.StartsWith("stroke", StringComparison.Ordinal));
        var svg = new XElement(root.Name, inherited, new XAttribute("width", area.Width), new XAttribute("height", area.Height),
            new XAttribute("viewBox", FormattableString.Invariant($"{area.Left} {area.Top} {area.Width} {area.Height}")), content);
        svg.AddFirst(new XElement(root.Name.Namespace + "defs", UsedDefinitions(svg)));
        return svg.ToString(SaveOptions.DisableFormatting);
    }

    private List<XElement> UsedDefinitions(XElement svg)
    {
        var known = svg.Descendants().Select(e => e.Attribute("id")?.Value).OfType<string>().ToHashSet();
        var used = new List<XElement>();
        var open = new Queue<XElement>([svg]);
        while (open.TryDequeue(out var element))
        {
            foreach (var id in element.DescendantsAndSelf().Attributes().SelectMany(a => Reference().Matches(a.Value)).Select(m => m.Groups[1].Value))
            {
                if (!known.Add(id) || root.Descendants().FirstOrDefault(e => e.Attribute("id")?.Value == id) is not { } definition)
                    continue;
                used.Add(definition);
                open.Enqueue(definition);
            }
        }
        return used;
    }

    [GeneratedRegex(@"url\(#([^)]+)\)")]
    private static partial Regex Reference();
}
