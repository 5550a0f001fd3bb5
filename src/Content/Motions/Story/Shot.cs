using System.Numerics;
using Zorvel.Modes.Story;

namespace Zorvel.Content.Motions;

/// <summary>
/// Writes one shot into the clip of a film, as a storyboard speaks: in seconds of the film and in units of the drawing, y down and
/// turns clockwise, all counted from how it is drawn.
/// </summary>
internal sealed class Shot
{
    /// <summary>The nodes between a shot and its picture, from outside.</summary>
    public const string Shaker = "Shaker", Zoom = "Zoom", Pan = "Pan";

    /// <summary>A light over the whole picture.</summary>
    public const string Flash = "Flash";

    public static readonly Vector2 Middle = new(540, 960);

    private readonly Clip _film;
    private readonly string _name;

    /// <param name="name">Of its node.</param>
    public Shot(Clip film, string name, float start, float end)
    {
        (_film, _name, Start, End) = (film, name, start, end);
        film.Active(name, (0, false), (Part(start), true));
    }

    public float Start { get; }

    public float End { get; }

    /// <summary>From rest to one side and the other, and back to rest.</summary>
    public static IEnumerable<(float Time, int Side)> Wave(float period, float from, float until)
    {
        yield return (from, 0);
        for (var (time, side) = (from + period / 4, 1); time < until - period / 8; time += period / 2, side = -side)
            yield return (time, side);
        yield return (until, 0);
    }

    public Shot Camera(float time, float zoom, float x = 540, float y = 960, Easing? easing = null) =>
        Size(Zoom, new KeyFrame(time, zoom, easing)).Move(Pan, new PointFrame(time, Middle.X - x, Middle.Y - y, easing));

    /// <summary>The picture swells so far that no edge comes into sight.</summary>
    public Shot Shake(float time, float strength)
    {
        const int Jolts = 10;
        const float Seconds = 0.5f;
        var swollen = 1 + 1.2f * strength / Middle.X;
        Size(Shaker, (time - 0.02f, 1), (time, swollen), (time + Seconds, 1, Ease.Linear)).Move(Shaker, (time, 0, 0));
        for (var jolt = 1; jolt <= Jolts; jolt++)
        {
            var left = strength * (Jolts - jolt) / Jolts;
            Move(Shaker, (time + Seconds * jolt / Jolts, left * MathF.Cos(jolt * 2.6f), left * MathF.Sin(jolt * 2.6f)));
        }
        return this;
    }

    public Shot Flare(float time) => Fade(Flash, (time - 0.02f, 0), (time, 0.9f), (time + 0.3f, 0, Ease.OutQuad));

    public Shot Move(string part, params PointFrame[] keys)
    {
        _film.Move(PathOf(part), [.. keys.Select(key => new PointFrame(Part(key.At), key.X * Screen.Unit, -key.Y * Screen.Unit, key.Easing))]);
        return this;
    }

    public Shot Turn(string part, params KeyFrame[] keys)
    {
        _film.Turn(PathOf(part), [.. keys.Select(key => new KeyFrame(Part(key.At), -key.Value, key.Easing))]);
        return this;
    }

    public Shot Size(string part, params KeyFrame[] keys)
    {
        _film.Scale(PathOf(part), InParts(keys));
        return this;
    }

    public Shot Squash(string part, params PointFrame[] keys)
    {
        _film.Scale(PathOf(part), [.. keys.Select(key => key with { At = Part(key.At) })]);
        return this;
    }

    public Shot Fade(string part, params KeyFrame[] keys)
    {
        _film.Set<SpriteView>(PathOf(part), nameof(SpriteView.Alpha), InParts(keys));
        return this;
    }

    /// <summary>These are seen for this time only.</summary>
    public Shot Show(float from, float until, params string[] parts)
    {
        foreach (var part in parts)
        {
            _film.Active(PathOf(part), (0, false), (Part(from), true));
            if (until < End)
                _film.Active(PathOf(part), (Part(until), false));
        }
        return this;
    }

    /// <summary>One look takes the place of another.</summary>
    public Shot Swap(float time, string before, string after) => Show(Start, time, before).Show(time, End, after);

    /// <summary>Grows from nothing, a little too far.</summary>
    public Shot Pop(string part, float time, float seconds = 0.25f) => Size(part, (time, 0), (time + seconds, 1, Ease.OutBack));

    /// <summary>Turns to and fro.</summary>
    public Shot Swing(string part, float degrees, float period, float? from = null, float? until = null) =>
        Turn(part, [.. Wave(period, from ?? Start, until ?? End).Select(key => new KeyFrame(key.Time, degrees * key.Side))]);

    public Shot Bob(string part, float x, float y, float period, float? from = null, float? until = null) =>
        Move(part, [.. Wave(period, from ?? Start, until ?? End).Select(key => new PointFrame(key.Time, x * key.Side, y * key.Side))]);

    public Shot Pulse(string part, float by, float period, float? from = null, float? until = null) =>
        Size(part, [.. Wave(period, from ?? Start, until ?? End).Select(key => new KeyFrame(key.Time, 1 + by * key.Side))]);

    public Shot Sound(float time, params StoryCue[] cues)
    {
        foreach (var cue in cues)
            _film.Call(Part(time), nameof(StorySound.PlayCue), (int)cue);
        return this;
    }

    public Shot Theme(float time)
    {
        _film.Call(Part(time), nameof(StorySound.PlayTheme));
        return this;
    }

    private KeyFrame[] InParts(KeyFrame[] keys) => [.. keys.Select(key => key with { At = Part(key.At) })];

    private float Part(float seconds) => seconds / _film.Length;

    private string PathOf(string part) => $"{_name}/{part}";
}
