namespace Engine;

/// <summary>The room in which a whole tune sounds: eight combs, then four all-passes. It keeps only what is still on its way.</summary>
/// <param name="side">So many samples are added to all delays, which makes left and right differ.</param>
internal sealed class TuneRoom(double time, double damp, int side)
{
    private static readonly int[] Combs = [1117, 1187, 1277, 1361, 1423, 1493, 1559, 1613], AllPasses = [557, 441, 341, 225];

    private readonly Comb[] _combs =
        [.. Combs.Select(delay => new Comb(delay + side, Math.Pow(10, -3 * (delay + side) / (time * Samples.Rate)), damp))];

    private readonly AllPass[] _allPasses = [.. AllPasses.Select(delay => new AllPass(delay + side))];

    /// <summary>What is heard when the next sample goes in.</summary>
    public double Next(double x)
    {
        var sum = 0.0;
        foreach (var comb in _combs)
            sum += comb.Next(x) / 8;
        foreach (var allPass in _allPasses)
            sum = allPass.Next(sum);
        return sum;
    }

    private sealed class Comb(int delay, double gain, double damp)
    {
        private readonly double[] _line = new double[delay];
        private double _older;
        private int _at;

        public double Next(double x)
        {
            var old = _line[_at];
            var y = _line[_at] = x + gain * ((1 - damp) * old + damp * _older);
            (_older, _at) = (old, _at + 1 == delay ? 0 : _at + 1);
            return y;
        }
    }

    private sealed class AllPass(int delay)
    {
        private readonly double[] _line = new double[delay];
        private int _at;

        public double Next(double x)
        {
            var y = -.6 * x + _line[_at];
            _line[_at] = x + .6 * y;
            _at = _at + 1 == delay ? 0 : _at + 1;
            return y;
        }
    }
}
