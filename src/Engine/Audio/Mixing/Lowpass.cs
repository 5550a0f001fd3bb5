namespace Engine;

/// <summary>A stereo low-pass that falls by 24 decibels an octave and may be moved while it sounds.</summary>
internal sealed class Lowpass
{
    private const float Lowest = 10, Highest = 20000;

    /// <summary>Damping of the two halves; together they pass everything below the cutoff evenly.</summary>
    private const float FirstDamping = 1.8478f, SecondDamping = 0.7654f;

    /// <summary>How much of the way to a new cutoff, counted in octaves, is made in a block.</summary>
    private const float Speed = 0.5f;

    private Half _leftFirst, _leftSecond, _rightFirst, _rightSecond;
    private float _cutoff = Highest;

    public void Apply(Span<float> stereo, float cutoff)
    {
        _cutoff *= MathF.Pow(Math.Clamp(cutoff, Lowest, Highest) / _cutoff, Speed);
        var g = MathF.Tan(MathF.PI * _cutoff / Samples.Rate);
        float first = 1 / (1 + g * (g + FirstDamping)), second = 1 / (1 + g * (g + SecondDamping));
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            stereo[i] = _leftSecond.Next(_leftFirst.Next(stereo[i], g, first), g, second);
            stereo[i + 1] = _rightSecond.Next(_rightFirst.Next(stereo[i + 1], g, first), g, second);
        }
        _leftFirst.Settle();
        _leftSecond.Settle();
        _rightFirst.Settle();
        _rightSecond.Settle();
    }

    private struct Half
    {
        private float _band, _low;

        public float Next(float x, float g, float a)
        {
            float band = a * (_band + g * (x - _low)), low = _low + g * band;
            (_band, _low) = (2 * band - _band, 2 * low - _low);
            return low;
        }

        /// <summary>Numbers that die away become so small that the processor slows down; they end here.</summary>
        public void Settle()
        {
            if (MathF.Abs(_band) + MathF.Abs(_low) < 1e-9f)
                _band = _low = 0;
        }
    }
}
