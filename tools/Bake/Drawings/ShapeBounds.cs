using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Baking;

/// <summary>Measures the shapes of an SVG file: what their fills and strokes cover inside their clips.</summary>
internal sealed partial class ShapeBounds(XElement root)
{
    private const float TraceStep = 5;

    private static readonly SKRect Everything = new(-1e6f, -1e6f, 1e6f, 1e6f);

    private static readonly Context Start = new(SKMatrix.Identity, Everything, false, 1);

    private readonly Dictionary<string, XElement> _clips = root.Descendants()
        .Where(e => e.Name.LocalName == "clipPath").ToDictionary(e => e.Attribute("id")!.Value);

    private readonly record struct Context(SKMatrix Matrix, SKRect Clip, bool HasStroke, float StrokeWidth);

    public static bool IsDrawn(XElement element) =>
        element.Name.LocalName is "g" or "path" or "circle" or "ellipse" or "rect" or "line" or "polygon" or "polyline";

    /// <exception cref="XmlException">A shape can't be read; it tells the author which.</exception>
    public void Check()
    {
        foreach (var shape in root.Descendants().Where(IsDrawn))
        {
            try
            {
                Enter(Start, shape);
                Outline(shape);
            }
            catch (Exception error)
            {
                var (id, place) = (shape.AncestorsAndSelf().Select(static e => Text(e, "id")).FirstOrDefault(static id => id != "", "the drawing"), (IXmlLineInfo)shape);
                throw new XmlException($"{shape.Name.LocalName} in {id}: {error.Message}", error, place.LineNumber, place.LinePosition);
            }
        }
    }

    public SKRect Of(IEnumerable<XElement> groups, IEnumerable<XElement> shapes)
    {
        var context = groups.Aggregate(Start, Enter);
        return Union(shapes, context);
    }

    /// <summary>Points along the outer edges of the shapes' strokes. Clipped shapes only shade others, and are left out.</summary>
    public IEnumerable<Vector2> Edge(IEnumerable<XElement> groups, IEnumerable<XElement> shapes) =>
        Edge(shapes, groups.Aggregate(Start, Enter));

    private IEnumerable<Vector2> Edge(IEnumerable<XElement> shapes, Context outer) => shapes
        .Where(shape => IsDrawn(shape) && shape.Attribute("clip-path") == null)
        .SelectMany(shape => shape.Name.LocalName == "g" ? Edge(shape.Elements(), Enter(outer, shape)) : Trace(shape, Enter(outer, shape)));

    private static IEnumerable<Vector2> Trace(XElement shape, Context context)
    {
        var box = Outline(shape);
        using var path = SKPath.ParseSvgPathData(shape.Name.LocalName switch
        {
            "path" => Text(shape, "d"),
            "circle" or "ellipse" => FormattableString.Invariant(
                $"M{box.Left} {box.MidY}a{box.Width / 2} {box.Height / 2} 0 0 0 {box.Width} 0a{box.Width / 2} {box.Height / 2} 0 0 0 {-box.Width} 0"),
            _ => FormattableString.Invariant($"M{box.Left} {box.Top}H{box.Right}V{box.Bottom}H{box.Left}z"),
        });
        using var measure = new SKPathMeasure(path);
        var rim = context.HasStroke ? context.StrokeWidth / 2 : 0;
        do
        {
            for (var way = 0f; way < measure.Length; way += TraceStep)
            {
                measure.GetPositionAndTangent(way, out var point, out var along);
                yield return context.Matrix.MapPoint(point.X - along.Y * rim, point.Y + along.X * rim);
                yield return context.Matrix.MapPoint(point.X + along.Y * rim, point.Y - along.X * rim);
            }
        }
        while (measure.NextContour());
    }

    private SKRect Union(IEnumerable<XElement> shapes, Context context) =>
        shapes.Where(IsDrawn).Select(shape => Measure(shape, context)).Where(box => !box.IsEmpty)
            .Aggregate(SKRect.Empty, (all, box) => all.IsEmpty ? box : SKRect.Union(all, box));

    private SKRect Measure(XElement element, Context outer)
    {
        var context = Enter(outer, element);
        if (element.Name.LocalName == "g")
            return Union(element.Elements(), context);

        var box = Outline(element);
        if (context.HasStroke)
            box.Inflate(context.StrokeWidth / 2, context.StrokeWidth / 2);
        return SKRect.Intersect(context.Matrix.MapRect(box), context.Clip);
    }

    private Context Enter(Context context, XElement element)
    {
        if (element.Attribute("transform") is { } transform)
            context = context with { Matrix = context.Matrix.PreConcat(Transform(transform.Value)) };
        if (element.Attribute("stroke") is { } stroke)
            context = context with { HasStroke = stroke.Value != "none" };
        if (element.Attribute("stroke-width") != null)
            context = context with { StrokeWidth = Value(element, "stroke-width") };
        if (element.Attribute("clip-path")?.Value is ['u', 'r', 'l', '(', '#', .. var id, ')'])
        {
            var clip = Union(_clips[id].Elements(), new Context(context.Matrix, Everything, false, 0));
            context = context with { Clip = SKRect.Intersect(context.Clip, clip) };
        }
        return context;
    }

    private static SKRect Outline(XElement shape)
    {
        switch (shape.Name.LocalName)
        {
            case "g":
                return SKRect.Empty;
            case "path":
                return BoundsOf(Text(shape, "d"));
            case "circle":
                var radius = Value(shape, "r");
                return Around(Value(shape, "cx"), Value(shape, "cy"), radius, radius);
            case "ellipse":
                return Around(Value(shape, "cx"), Value(shape, "cy"), Value(shape, "rx"), Value(shape, "ry"));
            case "rect":
                return SKRect.Create(Value(shape, "x"), Value(shape, "y"), Value(shape, "width"), Value(shape, "height"));
            case "line":
                return new SKRect(Value(shape, "x1"), Value(shape, "y1"), Value(shape, "x2"), Value(shape, "y2")).Standardized;
            default:
                return BoundsOf("M" + Text(shape, "points"));
        }
    }

    private static SKRect BoundsOf(string outline)
    {
        using var path = SKPath.ParseSvgPathData(outline) ?? throw new FormatException("its outline can't be read.");
        return path.TightBounds;
    }

    private static SKRect Around(float x, float y, float rx, float ry) => new(x - rx, y - ry, x + rx, y + ry);

    private static string Text(XElement element, string name) => element.Attribute(name)?.Value ?? "";

    private static float Value(XElement element, string name) =>
        element.Attribute(name) is { } value ? float.Parse(value.Value, CultureInfo.InvariantCulture) : 0;

    private static SKMatrix Transform(string text)
    {
        var matrix = SKMatrix.Identity;
        foreach (Match step in TransformStep().Matches(text))
        {
            var n = DrawingNotes.NumbersIn(step.Groups[2].Value);
            matrix = matrix.PreConcat(step.Groups[1].Value switch
            {
                "translate" => SKMatrix.CreateTranslation(n[0], n.Length > 1 ? n[1] : 0),
                "scale" => SKMatrix.CreateScale(n[0], n[^1]),
                "rotate" when n.Length == 3 => SKMatrix.CreateRotationDegrees(n[0], n[1], n[2]),
                "rotate" => SKMatrix.CreateRotationDegrees(n[0]),
                "matrix" => new SKMatrix(n[0], n[2], n[4], n[1], n[3], n[5], 0, 0, 1),
                var other => throw new FormatException($"Drawings know no transform {other}."),
            });
        }
        return matrix;
    }

    [GeneratedRegex(@"(\w+)\s*\(([^)]*)\)")]
    private static partial Regex TransformStep();
}
