using Newtonsoft.Json;

namespace Engine;

/// <summary>A pair of whole numbers: a cell, a size or the two ends of a range.</summary>
public record struct Vector2Int([property: JsonProperty("x")] int X, [property: JsonProperty("y")] int Y);
