using System.Numerics;

namespace Zorvel.Ui.Rewards;

/// <summary>Coins that leap from one place to another, one after the other.</summary>
public sealed class CoinStream : Component
{
    private const float LeapSeconds = 0.38f;
    private const float LeapHeight = 1.6f;

    /// <summary>How far aside coins start and land.</summary>
    private const float Spread = 1.1f;

    public required Node From { get; init; }

    public required Node To { get; init; }

    public required IReadOnlyList<Node> Coins { get; init; }

    /// <param name="seconds">From the first leap to the last landing.</param>
    public void Play(float seconds)
    {
        var gap = Math.Max(seconds - LeapSeconds, 0) / Math.Max(Coins.Count - 1, 1);
        for (var i = 0; i < Coins.Count; i++)
            Leap(Coins[i], gap * i);
    }

    private void Leap(Node coin, float delay)
    {
        var random = World.LooksRandom;
        coin.Position = From.Position + new Vector2(random.Range(-Spread, Spread), 0);
        coin.Turn(random.Range(-300f, 300f), LeapSeconds).After(delay);
        coin.Jump(To.Position + new Vector2(random.Range(-Spread, Spread) * 0.6f, 0), LeapHeight, 1, LeapSeconds).Ease(Ease.Linear).After(delay)
            .OnStart(() => coin.SetActive(true)).OnDone(() => coin.SetActive(false));
    }
}
