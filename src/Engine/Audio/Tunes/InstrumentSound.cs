using System.Buffers;

namespace Engine;

/// <summary>Renders single notes of an instrument.</summary>
internal sealed class InstrumentSound(Instrument instrument)
{
    private const double Circle = 2 * Math.PI, HighestPartial = 16000;
    private const int FilterStep = 32, StringPartials = 40, LongestBuffer = 1 << 21;

    /// <summary>Of this instrument alone, so that the buffers go when its notes are made.</summary>
    private readonly ArrayPool<double> _buffers = ArrayPool<double>.Create(LongestBuffer, maxArraysPerBucket: 16);

    public double[] Render(NoteShape note)
    {
        var x = new double[note.Gate + (int)(instrument["env"]["release"] * Samples.Rate)];
        var hertz = Hertz(note, x.Length);
        var phase = _buffers.Rent(x.Length);
        phase[0] = 0;
        for (var n = 1; n < x.Length; n++)
            phase[n] = phase[n - 1] + hertz[n - 1] / Samples.Rate;
        for (var layer = 0; layer < instrument.Oscillators.Count; layer++)
            Add(x, instrument.Oscillators[layer], 16 * note.Variant + layer + (note.Cents > 0 ? 8 : 0), Hertz(note.Pitch), hertz, phase);
        if (instrument["drive"]["amount"] is not 0 and var drive)
        {
            for (var n = 0; n < x.Length; n++)
                x[n] = Math.Tanh(drive * x[n]);
        }
        foreach (var (kind, values) in instrument.Filters)
            Filter(x, kind, values, hertz, note.Force);
        Shape(x, note.Gate);
        _buffers.Return(hertz);
        _buffers.Return(phase);
        return x;
    }

    private static double Hertz(int pitch) => 440 * Math.Pow(2, (pitch - 69) / 12.0);

    private static double Fall(double t, double time, double keep) => keep + (1 - keep) * Math.Exp(-5 * t / time);

    private double[] Hertz(NoteShape note, int length)
    {
        var (f0, slide) = (Hertz(note.Pitch), instrument["play"]["slide"]);
        var (semis, time) = (instrument["bend"]["semis"], instrument["bend"]["time"]);
        var (cents, rate, delay) = (instrument["vibrato"]["cents"], instrument["vibrato"]["rate"], instrument["vibrato"]["delay"]);
        var hertz = _buffers.Rent(length);
        for (var n = 0; n < length; n++)
        {
            var t = (double)n / Samples.Rate;
            var up = (note.Since - note.Pitch) * Math.Max(0, 1 - t / slide) + semis * Math.Exp(-5 * t / time)
                + cents / 100 * Math.Min(1, t / delay) * Math.Sin(Circle * rate * t) + note.Cents / 100;
            hertz[n] = f0 * Math.Pow(2, up / 12);
        }
        return hertz;
    }

    private void Add(double[] sum, (string Kind, TuneValues Values) oscillator, int seed, double f0, double[] hertz, double[] phase)
    {
        var (kind, values) = oscillator;
        double level = values["level"], decay = values["decay"], start = values["start"];
        var ratio = (values["hz"] != 0 ? values["hz"] / f0 : values["ratio"]) * Math.Pow(2, values["cents"] / 1200);
        var sample = Oscillator(kind, values, seed, ratio, f0, hertz, phase);
        for (var n = 0; n < sum.Length; n++)
        {
            var x = sample(n, phase[n] * ratio + start);
            sum[n] += level * x * (decay != 0 ? Math.Exp(-7 * ((double)n / Samples.Rate) / decay) : 1);
        }
    }

    /// <summary>Gives the oscillator's value by sample number and phase.</summary>
    private Func<int, double, double> Oscillator(string kind, TuneValues values, int seed, double ratio, double f0, double[] hertz, double[] phase)
    {
        var width = values["width"];
        return kind switch
        {
            "noise" => (n, _) => NoiseStream.At((uint)seed, n),
            "saw" => (n, p) => Saw(p, hertz[n] * ratio / Samples.Rate),
            "pulse" => (n, p) => Saw(p, hertz[n] * ratio / Samples.Rate) - Saw(p + width, hertz[n] * ratio / Samples.Rate),
            "wave" => Wave(values.Numbers("parts"), ratio, f0, phase),
            "modes" => Modes(values.Numbers("at"), values.Numbers("amp"), values.Numbers("ring"), ratio * f0),
            "string" => String(values, ratio * f0),
            _ => throw new FormatException($"no oscillator is called \"{kind}\""),
        };
    }

    private Func<int, double, double> Wave(double[] parts, double ratio, double f0, double[] phase)
    {
        var (index, shaken, fall, keep) = (instrument["fm"]["index"], instrument["fm"]["ratio"], instrument["fm"]["fall"], instrument["fm"]["keep"]);
        return (n, p) =>
        {
            if (index != 0)
                p += index * Fall((double)n / Samples.Rate, fall, keep) / Circle * Math.Sin(Circle * shaken * phase[n]);
            var sum = 0.0;
            for (var k = 1; k <= parts.Length; k++)
            {
                if (parts[k - 1] != 0 && k * ratio * f0 < HighestPartial)
                    sum += parts[k - 1] * Math.Sin(k * Circle * p);
            }
            return sum;
        };
    }

    private static Func<int, double, double> Modes(double[] at, double[] amp, double[] ring, double hertz) => (n, p) =>
    {
        double t = (double)n / Samples.Rate, sum = 0;
        for (var k = 0; k < at.Length; k++)
        {
            if (at[k] * hertz < HighestPartial && n < (int)(ring[k] * Samples.Rate))
                sum += amp[k] * Math.Sin(Circle * at[k] * p) * Math.Exp(-7 * t / ring[k]);
        }
        return sum;
    };

    private static Func<int, double, double> String(TuneValues values, double hertz)
    {
        double stiff = values["stiff"], tilt = values["tilt"], pluck = values["pluck"], damp = values["damp"], time = values["ring"];
        double[] at = new double[StringPartials], amp = new double[StringPartials], ring = new double[StringPartials];
        for (var k = 1; k <= StringPartials; k++)
        {
            at[k - 1] = k * Math.Sqrt(1 + stiff * k * k);
            amp[k - 1] = Math.Sin(Math.PI * k * pluck) / Math.Pow(k, tilt);
            ring[k - 1] = time / (1 + damp * (k * k - 1));
        }
        return Modes(at, amp, ring, hertz);
    }

    /// <summary>A rising saw whose jump is rounded, so that it does not whistle.</summary>
    private static double Saw(double p, double step)
    {
        p -= Math.Floor(p);
        double a = p / step, b = (p - 1) / step;
        return 2 * p - 1 - (p < step ? a + a - a * a - 1 : p > 1 - step ? b * b + b + b + 1 : 0);
    }

    private static void Filter(double[] x, string kind, TuneValues values, double[] hertz, int force)
    {
        double rise = values["rise"], fall = values["fall"], keep = values["keep"], rate = values["rate"], wobble = values["wobble"];
        double hz = values["hz"], key = values["key"], sweep = values["sweep"], touch = values["touch"];
        double k = 1 / values["q"], s1 = 0, s2 = 0, a1 = 0, a2 = 0, a3 = 0;
        for (var n = 0; n < x.Length; n++)
        {
            if (n % FilterStep == 0)
            {
                var t = (double)n / Samples.Rate;
                var shape = t < rise ? t / rise : Fall(t - rise, fall, keep);
                var waves = Math.Sin(Circle * rate * t) + .6 * Math.Sin(Circle * 1.618 * rate * t + 1);
                var cutoff = hz * Math.Pow(hertz[n] / 261.63, key) * Math.Pow(2, sweep * shape + wobble * waves + touch * force);
                var g = Math.Tan(Math.PI * Math.Clamp(cutoff, 20, 18000) / Samples.Rate);
                a1 = 1 / (1 + g * (g + k));
                a2 = g * a1;
                a3 = g * a2;
            }
            double v3 = x[n] - s2, v1 = a1 * s1 + a2 * v3, v2 = s2 + a2 * s1 + a3 * v3;
            s1 = 2 * v1 - s1;
            s2 = 2 * v2 - s2;
            x[n] = kind == "low" ? v2 : kind == "band" ? k * v1 : x[n] - k * v1 - v2;
        }
    }

    private void Shape(double[] x, int gate)
    {
        var (attack, fall, keep) = (instrument["env"]["attack"], instrument["env"]["fall"], instrument["env"]["keep"]);
        var (depth, rate) = (instrument["tremolo"]["depth"], instrument["tremolo"]["rate"]);
        for (var n = 0; n < x.Length; n++)
        {
            var t = (double)n / Samples.Rate;
            x[n] *= (t < attack ? t / attack : Fall(t - attack, fall, keep)) * (1 - depth * (.5 - .5 * Math.Cos(Circle * rate * t)));
            if (n >= gate)
                x[n] *= Math.Pow((double)(x.Length - n) / (x.Length - gate), 2);
        }
    }
}

/// <summary>What decides how one note of an instrument sounds; equal ones are rendered once.</summary>
/// <param name="Gate">How many samples the note is held.</param>
/// <param name="Variant">Which noise a noisy instrument takes.</param>
internal readonly record struct NoteShape(int Gate, int Pitch, int Since, int Force, int Variant, double Cents);
