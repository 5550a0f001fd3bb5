/*
 * Places tweens on a shared line of time and moves them all by seeking. Insert keeps the parts
 * ordered by start and stretches Duration; Append, Join and Call go through it. While playing, the
 * base class calls Move with a pass and an eased part, and Play turns the position into each
 * part's own time.
 */
namespace Engine;

/// <summary>
/// Tweens on one line of time. A tween that is put in follows the sequence's clock; set it up before, since its
/// length counts from then on.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly Tweens _tweens;
    private readonly List<Part> _parts = [];
    private double _latestStart;
    /// <summary>
    /// Starts before 0, so the first Play counts as forward.
    /// </summary>
    private double _position = -1;
    private int _pass;

    internal Sequence(Tweens tweens) : base(tweens, 0) => _tweens = tweens;

    /// <summary>After everything that is in it.</summary>
    public Sequence Append(Tween tween) => Insert((float)Duration, tween);

    /// <summary>Together with what was put in last.</summary>
    public Sequence Join(Tween tween) => Insert((float)_latestStart, tween);

    public Sequence Insert(float time, Tween tween)
    {
        // Its infinite length would leave no end to append to.
        if (tween.IsEndless)
            throw new ArgumentException("An endless tween has no place in a sequence.");
        tween.IsNested = true;
        var part = new Part(time, tween);
        // Goes behind parts with the same start, so these play in the order they were put in.
        var index = _parts.FindLastIndex(earlier => earlier.Start <= time) + 1;
        _parts.Insert(index, part);
        _latestStart = time;
        Duration = Math.Max(Duration, part.End);
        return this;
    }

    public Sequence Wait(float seconds)
    {
        // Leaves _latestStart alone: a Join after a Wait still starts with the last tween.
        Duration += seconds;
        return this;
    }

    public Sequence Call(Action call) => Append(new Moment(_tweens).OnDone(call));

    public Sequence Call(float time, Action call) => Insert(time, new Moment(_tweens).OnDone(call));

    private protected override void Move(int pass, float part)
    {
        // A long frame may skip passes. Each is played to its end so that its callbacks run, then
        // quietly taken back before the start, which lets them run again.
        while (_pass < pass)
        {
            Play(EndOf(_pass++));
            if (!IsBackAndForth)
                Play(-1, quietly: true);
        }
        while (_pass > pass)
        {
            Play(Duration - EndOf(_pass--));
            if (!IsBackAndForth)
                Play(Duration, quietly: true);
        }
        Play(part * Duration);
    }

    private protected override void Rewind()
    {
        _pass = 0;
        Play(-1, quietly: true);
    }

    /// <summary>
    /// Odd passes of a back-and-forth sequence run backwards and so end at 0.
    /// </summary>
    private double EndOf(int pass) => IsBackAndForth && pass % 2 == 1 ? 0 : Duration;

    private void Play(double position, bool quietly = false)
    {
        var isForward = position >= _position;
        _position = position;
        // Going back takes the parts in reverse, so the earliest has the last word on a shared
        // value. IsPlaying is asked each time because a part's callback may kill the sequence.
        for (var i = 0; i < _parts.Count && IsPlaying; i++)
        {
            var part = _parts[isForward ? i : _parts.Count - 1 - i];
            part.Tween.Seek((position - part.Start) * part.Tween.Pace, quietly);
        }
    }

    private readonly record struct Part(double Start, Tween Tween)
    {
        /// <summary>
        /// Pace shortens the stay: a length of 4 at pace 2 takes 2 seconds here.
        /// </summary>
        public double End => Start + Tween.Length / Tween.Pace;
    }

    /// <summary>Takes no time; only its callback counts.</summary>
    private sealed class Moment(Tweens tweens) : Tween(tweens, 0)
    {
        /// <summary>
        /// Nothing to show: Seek calls Done by itself once the time reaches the length.
        /// </summary>
        private protected override void Move(int pass, float part)
        {
        }
    }
}
