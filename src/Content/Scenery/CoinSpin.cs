using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Turns a coin about its upright axis by showing its sides in turn.</summary>
public sealed class CoinSpin : Component, IUpdate
{
    private const float TurnsASecond = 1.9f;

    private float _turn;

    public required Node Front { get; init; }

    public required Node Tilted { get; init; }

    public required Node Edge { get; init; }

    public void Update()
    {
        _turn += World.Clock.Delta * TurnsASecond;
        Show();
    }

    protected override void OnEnable()
    {
        _turn = World.LooksRandom.Value;
        Show();
    }

    private void Show()
    {
        // A half turn: front, tilted, edge, tilted the other way.
        var step = (int)(_turn * 8) % 4;
        Front.SetActive(step == 0);
        Tilted.SetActive(step is 1 or 3);
        Edge.SetActive(step == 2);
        Tilted.LocalScale = new Vector2(step == 3 ? -1 : 1, 1);
    }
}
