namespace Engine;

/// <summary>A piece of music written as text; it becomes a stereo loop without a seam.</summary>
/// <param name="name">The name of its file.</param>
/// <param name="open">Gives the text of a file by its name.</param>
public sealed class Tune(string name, Func<string, string> open)
{
    const int RoomDelay = 500, RoomSide = 23;

    readonly TuneSheet sheet = new(name, open);
    double[] left = [], right = [], send = [];
    int length, loop;

    public Samples Render()
    {
        var song = new TuneArranger(sheet);
        (length, loop) = (Count(song.Beats * 60 / sheet.Tempo), Count(song.LoopBeat * 60 / sheet.Tempo));
        (left, right) = (new double[length], new double[length]);
        send = new double[length];
        foreach (var (instrument, recipe) in sheet.Instruments)
            Play(recipe, [.. song.Notes.Where(n => n.Instrument == instrument)]);
        AddRoom();
        return Master();
    }

    static int Count(double seconds) => (int)(seconds * Samples.Rate + .5);

    /// <summary>The time of a beat in seconds, swung as the tune asks.</summary>
    double Seconds(double beat)
    {
        var (share, unit) = sheet.Swing;
        double pair = Math.Floor(beat / (2 * unit)), rest = (beat - pair * 2 * unit) / (2 * unit);
        return 60 / sheet.Tempo * 2 * unit * (pair + (rest < .5 ? rest * 2 * share : share + (rest - .5) * 2 * (1 - share)));
    }

    readonly record struct Use(int Start, double Gain, int Side);

    void Play(Instrument instrument, List<TuneNote> notes)
    {
        var shapes = Shapes(instrument, notes);
        var sound = new InstrumentSound(instrument);
        foreach (var (shape, samples) in shapes.Keys.AsParallel().AsOrdered().Select(shape => (shape, sound.Render(shape))))
            foreach (var use in shapes[shape]) Lay(instrument, samples, use);
    }

    /// <summary>The different notes of an instrument, each with all places where it is heard.</summary>
    Dictionary<NoteShape, List<Use>> Shapes(Instrument instrument, List<TuneNote> notes)
    {
        var shapes = new Dictionary<NoteShape, List<Use>>();
        var (strum, human, held) = (instrument["play"]["strum"], instrument["play"]["human"], instrument["play"]["gate"]);
        var (cents, late, level) = (instrument["double"]["cents"], instrument["double"]["late"], Math.Pow(10, instrument["mix"]["gain"] / 20));
        var noisy = instrument.IsNoisy;
        int[] sides = cents != 0 ? [-1, 1] : [0];
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var at = Seconds(note.Beat) + strum * note.Place + human * (TuneNoise.At(i, 99) + 1) / 2;
            var gate = (int)((Seconds(note.Beat + note.Beats) - Seconds(note.Beat)) * held * Samples.Rate / 64 + .5) * 64;
            var gain = note.Gain * level * Math.Pow(2, .7 * note.Force) * (1 + 8 * human * TuneNoise.At(i + 5000, 99));
            foreach (var side in sides)
            {
                var shape = new NoteShape(gate, note.Pitch, note.Since, note.Force, noisy ? i % 4 : 0, side * cents);
                if (!shapes.TryGetValue(shape, out var uses)) shapes[shape] = uses = [];
                uses.Add(new(Count(at + (side > 0 ? late : 0)), gain, side));
            }
        }
        return shapes;
    }

    void Lay(Instrument instrument, double[] samples, Use use)
    {
        var mix = instrument["mix"];
        var angle = (Math.Clamp(mix["pan"] + use.Side * instrument["double"]["width"], -1, 1) + 1) * Math.PI / 4;
        for (var again = 0; again < (mix["echo"] != 0 ? 3 : 1); again++)
        {
            var start = use.Start + (int)(again * mix["time"] * Samples.Rate);
            var gain = use.Gain * (use.Side != 0 ? .7 : 1) * Math.Pow(mix["echo"], again);
            Put(left, start, samples, gain * Math.Cos(angle));
            Put(right, start, samples, gain * Math.Sin(angle));
            if (mix["room"] != 0) Put(send, start, samples, gain * mix["room"]);
        }
    }

    /// <summary>What sounds after the end goes on at the start of the loop, so the loop has no seam.</summary>
    void Put(double[] bus, int start, double[] samples, double gain)
    {
        foreach (var sample in samples)
        {
            if (start >= length) start = loop + (start - length) % (length - loop);
            bus[start++] += sample * gain;
        }
    }

    void AddRoom()
    {
        var (time, damp) = (sheet.Room["time"], sheet.Room["damp"]);
        var dry = new double[length + (int)(1.5 * time * Samples.Rate)];
        send.CopyTo(dry, 0);
        Put(left, RoomDelay, TuneRoom.Render(dry, time, damp, 0), 1);
        Put(right, RoomDelay, TuneRoom.Render(dry, time, damp, RoomSide), 1);
    }

    Samples Master()
    {
        var scale = Math.Pow(10, sheet.Level / 20) / Math.Sqrt((left.Sum(v => v * v) + right.Sum(v => v * v)) / (2.0 * length));
        var data = new short[2 * length];
        for (var n = 0; n < length; n++)
        {
            data[2 * n] = Samples.Round(BendOver(left[n] * scale));
            data[2 * n + 1] = Samples.Round(BendOver(right[n] * scale));
        }
        return new(data, 2, loop);
    }

    static double BendOver(double v) =>
        Math.Abs(v) is > .6 and var loud ? Math.Sign(v) * (.6 + .35 * Math.Tanh((loud - .6) / .35)) : v;
}
