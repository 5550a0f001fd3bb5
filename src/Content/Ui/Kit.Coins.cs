namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private static readonly (float X, float Y, float Turn)[] PileOfCoins =
        [(-118, 0, 12), (118, 4, -14), (0, -6, 4), (-62, 58, -8), (64, 62, 10), (0, 118, -5)];

    /// <summary>A heap of coins that stands on its lower edge.</summary>
    public RectNode CoinPile(float size)
    {
        var pile = new RectNode("Heap").Sized(size * 2.6f, size * 2);
        var scale = size / 128;
        foreach (var (x, y, turn) in PileOfCoins)
            pile.Add(Icon("coin", size).Pinned(Anchor.Bottom, x * scale, y * scale).Turned(turn));
        return pile;
    }
}
