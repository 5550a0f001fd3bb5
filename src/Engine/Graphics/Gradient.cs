using System.Collections;

namespace Engine;

/// <summary>Colours over a time from 0 to 1: <c>new Gradient { { 0, "#FFF3B0" }, { 1, "#F2551F00" } }</c>.</summary>
public sealed class Gradient : IEnumerable<(float Time, Color Color)>
{
    private readonly List<(float Time, Color Color)> _keys = [];

    /// <summary>Adds a colour; they are given in order of time.</summary>
    public void Add(float time, Color color) => _keys.Add((time, color));

    public void Add(float time, string hex) => Add(time, Color.Hex(hex));

    public Color At(float time)
    {
        if (_keys.Count == 0)
            return Color.White;
        var next = 0;
        while (next < _keys.Count && _keys[next].Time <= time)
            next++;
        if (next == 0 || next == _keys.Count)
            return _keys[Math.Max(0, next - 1)].Color;
        var (from, to) = (_keys[next - 1], _keys[next]);
        return Color.Lerp(from.Color, to.Color, (time - from.Time) / (to.Time - from.Time));
    }

    public IEnumerator<(float Time, Color Color)> GetEnumerator() => _keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
