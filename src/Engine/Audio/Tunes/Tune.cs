namespace Engine;

/// <summary>A piece of music written as text; it becomes a stereo loop without a seam.</summary>
public sealed class Tune
{
    private const int RoomDelay = 500, RoomSide = 23;

    private readonly TuneSheet _sheet;
    private readonly TuneArranger _song;
    private double[] _left = [], _right = [], _send = [];
    private int _length, _loop;

    /// <param name="name">The name of its file.</param>
    /// <param name="open">Gives the text of a file by its name.</param>
    public Tune(string name, Func<string, string> open)
    {
        _sheet = new TuneSheet(name, open);
        _song = new TuneArranger(_sheet);
    }

    public Samples Render()
    {
        (_length, _loop) = (Count(_song.Beats * 60 / _sheet.Tempo), Count(_song.LoopBeat * 60 / _sheet.Tempo));
        (_left, _right) = (new double[_length], new double[_length]);
        _send = new double[_length];
        foreach (var (instrument, recipe) in _sheet.Instruments)
            Play(recipe, [.. _song.Notes.Where(n => n.Instrument == instrument)]);
        AddRoom();
        return Master();
    }

    private static int Count(double seconds) => (int)(seconds * Samples.Rate + .5);

    /// <summary>The time of a beat in seconds, swung as the tune asks.</summary>
    private double Seconds(double beat)
    {
        var (share, unit) = _sheet.Swing;
        double pair = Math.Floor(beat / (2 * unit)), rest = (beat - pair * 2 * unit) / (2 * unit);
        return 60 / _sheet.Tempo * 2 * unit * (pair + (rest < .5 ? rest * 2 * share : share + (rest - .5) * 2 * (1 - share)));
    }

    private readonly record struct Use(int Start, double Gain, int Side);

    private void Play(Instrument instrument, List<TuneNote> notes)
    {
        var shapes = Shapes(instrument, notes);
        var sound = new InstrumentSound(instrument);
        // A tune is made while the game is played, which needs some of the processor and of the memory too.
        foreach (var few in shapes.Keys.Chunk(Math.Max(Environment.ProcessorCount / 2, 1)))
        {
            var rendered = new double[few.Length][];
            Parallel.For(0, few.Length, i => rendered[i] = sound.Render(few[i]));
            foreach (var (i, samples) in rendered.Index())
            {
                foreach (var use in shapes[few[i]])
                    Lay(instrument, samples, use);
            }
        }
    }

    /// <summary>The different notes of an instrument, each with all places where it is heard.</summary>
    private Dictionary<NoteShape, List<Use>> Shapes(Instrument instrument, List<TuneNote> notes)
    {
        var shapes = new Dictionary<NoteShape, List<Use>>();
        var (strum, human, held) = (instrument["play"]["strum"], instrument["play"]["human"], instrument["play"]["gate"]);
        var (cents, late, level) = (instrument["double"]["cents"], instrument["double"]["late"], Math.Pow(10, instrument["mix"]["gain"] / 20));
        var noisy = instrument.IsNoisy;
        int[] sides = cents != 0 ? [-1, 1] : [0];
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var at = Seconds(note.Beat) + strum * note.Place + human * (NoiseStream.At(99, i) + 1) / 2;
            var gate = (int)((Seconds(note.Beat + note.Beats) - Seconds(note.Beat)) * held * Samples.Rate / 64 + .5) * 64;
            var gain = note.Gain * level * Math.Pow(2, .7 * note.Force) * (1 + 8 * human * NoiseStream.At(99, i + 5000));
            foreach (var side in sides)
            {
                var shape = new NoteShape(gate, note.Pitch, note.Since, note.Force, noisy ? i % 4 : 0, side * cents);
                if (!shapes.TryGetValue(shape, out var uses))
                    shapes[shape] = uses = [];
                uses.Add(new(Count(at + (side > 0 ? late : 0)), gain, side));
            }
        }
        return shapes;
    }

    private void Lay(Instrument instrument, double[] samples, Use use)
    {
        var mix = instrument["mix"];
        var angle = (Math.Clamp(mix["pan"] + use.Side * instrument["double"]["width"], -1, 1) + 1) * Math.PI / 4;
        for (var again = 0; again < (mix["echo"] != 0 ? 3 : 1); again++)
        {
            var start = use.Start + (int)(again * mix["time"] * Samples.Rate);
            var gain = use.Gain * (use.Side != 0 ? .7 : 1) * Math.Pow(mix["echo"], again);
            Put(_left, start, samples, gain * Math.Cos(angle));
            Put(_right, start, samples, gain * Math.Sin(angle));
            if (mix["room"] != 0)
                Put(_send, start, samples, gain * mix["room"]);
        }
    }

    private void Put(double[] bus, int start, double[] samples, double gain)
    {
        foreach (var sample in samples)
        {
            start = InLoop(start);
            bus[start++] += sample * gain;
        }
    }

    /// <summary>What sounds after the end goes on at the start of the loop, so the loop has no seam.</summary>
    private int InLoop(int sample) => sample < _length ? sample : _loop + (sample - _length) % (_length - _loop);

    private void AddRoom()
    {
        var (time, damp) = (_sheet.Room["time"], _sheet.Room["damp"]);
        var (left, right) = (new TuneRoom(time, damp, 0), new TuneRoom(time, damp, RoomSide));
        for (var n = 0; n < _length + (int)(1.5 * time * Samples.Rate); n++)
        {
            var (dry, at) = (n < _length ? _send[n] : 0, InLoop(RoomDelay + n));
            _left[at] += left.Next(dry);
            _right[at] += right.Next(dry);
        }
    }

    private Samples Master()
    {
        var scale = Math.Pow(10, _sheet.Level / 20) / Math.Sqrt((_left.Sum(v => v * v) + _right.Sum(v => v * v)) / (2.0 * _length));
        var data = new short[2 * _length];
        for (var n = 0; n < _length; n++)
        {
            data[2 * n] = Samples.Round(BendOver(_left[n] * scale));
            data[2 * n + 1] = Samples.Round(BendOver(_right[n] * scale));
        }
        return new(data, 2, _loop);
    }

    private static double BendOver(double v) =>
        Math.Abs(v) is > .6 and var loud ? Math.Sign(v) * (.6 + .35 * Math.Tanh((loud - .6) / .35)) : v;
}
