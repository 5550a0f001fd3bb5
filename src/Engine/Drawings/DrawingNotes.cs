using System.Numerics;

namespace Engine;

/// <summary>What an artist has noted on a drawing or on one of its parts: the "data-…" values.</summary>
public abstract class DrawingNotes(IReadOnlyDictionary<string, string> values)
{
    internal IReadOnlyDictionary<string, string> Notes => values;

    public bool Has(string value) => values.ContainsKey(value);

    public string Text(string value) =>
        values.TryGetValue(value, out var text) ? text : throw new KeyNotFoundException($"The drawing {this} notes no {value}.");

    public float[] Numbers(string value) => DrawingReader.Numbers(Text(value));

    public float Number(string value) => Numbers(value)[0];

    public Vector2 Point(string value) => Points(value)[0];

    public Vector2[] Points(string value) => [.. Numbers(value).Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];
}
