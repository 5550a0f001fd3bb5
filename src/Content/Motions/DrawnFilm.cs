using System.Globalization;

namespace Zorvel.Content.Motions;

/// <summary>
/// The motion that an artist has noted on the parts of a drawing as <c>data-keys</c>: in seconds of the film and in units of the drawing,
/// y down and turns clockwise, all counted from how it is drawn. A key such as <c>3.3 x 20 y -5 turn 9 wide 1.1 high 0.3 show</c> leaves as
/// it was what it doesn't name. Between keys a part may <c>swing DEGREES PERIOD FROM UNTIL</c>, <c>bob X Y PERIOD FROM UNTIL</c>, or
/// <c>loop X Y PERIOD FROM UNTIL</c>, which goes there evenly and starts over.
/// </summary>
internal sealed class DrawnFilm
{
    private readonly Clip _film;
    private readonly DrawingPart _part;
    private Look _look;

    private DrawnFilm(Clip film, DrawingPart part) => (_film, _part, _look) = (film, part, new Look(0, 0, 0, 1, 1, !part.IsHidden));

    /// <summary>A clip for the drawing's jointed figure.</summary>
    public static Clip Read(Drawing drawing, float seconds)
    {
        var film = Clip.Once(drawing.Name, seconds);
        foreach (var part in drawing.Parts.Where(static part => part.Has("keys")))
            new DrawnFilm(film, part).AddKeys();
        return film;
    }

    private void AddKeys()
    {
        Put(0, _look);
        foreach (var key in _part.Text("keys").Split(';'))
            Add(key.Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    private void Add(string[] words)
    {
        switch (words)
        {
            case ["swing", var degrees, .. var times]:
                Sway(_look with { Turn = Number(degrees) }, times);
                break;
            case ["bob", var x, var y, .. var times]:
                Sway(_look with { X = Number(x), Y = Number(y) }, times);
                break;
            case ["loop", var x, var y, .. var times]:
                Loop(_look with { X = Number(x), Y = Number(y) }, times);
                break;
            default:
                _look = Change(_look, words.AsSpan(1));
                Put(Number(words[0]), _look);
                break;
        }
    }

    private Look Change(Look look, ReadOnlySpan<string> words) => words switch
    {
        [] => look,
        ["show", .. var others] => Change(look with { IsShown = true }, others),
        ["hide", .. var others] => Change(look with { IsShown = false }, others),
        ["x", var x, .. var others] => Change(look with { X = Number(x) }, others),
        ["y", var y, .. var others] => Change(look with { Y = Number(y) }, others),
        ["turn", var degrees, .. var others] => Change(look with { Turn = Number(degrees) }, others),
        ["wide", var size, .. var others] => Change(look with { Wide = Number(size) }, others),
        ["high", var size, .. var others] => Change(look with { High = Number(size) }, others),
        _ => throw new FormatException($"No key of {_part} can say {words[0]}."),
    };

    /// <summary>To one side and the other, and back to where it was.</summary>
    private void Sway(Look side, string[] times)
    {
        var (period, from, until) = Times(times);
        foreach (var (time, part) in Shot.Wave(period, from, until))
            Put(time, _look.Towards(side, part));
    }

    private void Loop(Look end, string[] times)
    {
        var (period, from, until) = Times(times);
        for (var start = from; start < until; start += period)
        {
            var stop = Math.Min(start + period, until);
            Put(start, _look);
            Put(stop, _look.Towards(end, (stop - start) / period), Ease.Linear);
        }
        Put(until, _look);
    }

    private void Put(float time, Look look, Easing? easing = null)
    {
        var at = time / _film.Length;
        _film.Move(_part.Name, (at, look.X, -look.Y, easing ?? Ease.InOutSine))
            .Turn(_part.Name, (at, -look.Turn, easing ?? Ease.InOutSine))
            .Scale(_part.Name, new PointFrame(at, look.Wide, look.High, easing ?? Ease.InOutSine))
            .Active(_part.Name, (at, look.IsShown));
    }

    private (float Period, float From, float Until) Times(string[] words) =>
        words is [var period, var from, var until] && Number(period) > 0
            ? (Number(period), Number(from), Number(until))
            : throw new FormatException($"A movement of {_part} needs a period above 0, its start and its end, not {string.Join(' ', words)}.");

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    private readonly record struct Look(float X, float Y, float Turn, float Wide, float High, bool IsShown)
    {
        /// <summary>Moved and turned by a part of the way; below 0 to the other side.</summary>
        public Look Towards(Look other, float part) =>
            this with { X = X + (other.X - X) * part, Y = Y + (other.Y - Y) * part, Turn = Turn + (other.Turn - Turn) * part };
    }
}
