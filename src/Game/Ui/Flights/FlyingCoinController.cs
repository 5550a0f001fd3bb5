using System.Numerics;
using Zorvel.Framework.Pools;

namespace Zorvel.Ui.Flights;

/// <summary>
/// A coin, gem or other thing on its way to a counter, which it follows should it move. When it lands it returns to
/// its pool; one that is destroyed on the way never lands.
/// </summary>
public sealed class FlyingCoinController : Component, IPoolable<FlyingCoinController>
{
    private const float SecondsPerUnit = 0.08f;

    private SceneObjectPool<FlyingCoinController>? _pool;

    public required CanvasGroup CanvasGroup { get; init; }

    private Randomness Random => World.LooksRandom;

    public void SetPool(SceneObjectPool<FlyingCoinController> pool) => _pool = pool;

    /// <summary>Gives it back to its pool, if it has one.</summary>
    public void ForceDestroy() => _pool?.Release(this);

    public void StartFlight(Vector2 startPos, Node coinsBarTransform, Action? finCallback) =>
        FlyStraight(startPos, coinsBarTransform, finCallback);

    /// <summary>Pops out, then flies with a spin.</summary>
    public void StartFlightWithoutJump(Vector2 startPos, Node coinsBarTransform, Action? finCallback)
    {
        var rise = new Vector2(Random.Range(-1f, 1f), Random.Range(-1.3f, -0.3f));
        PopAndFly(startPos, coinsBarTransform, finCallback, rise, 0.5f, Random.Range(0.9f, 1.1f), Random.Range(70, 200), null);
    }

    /// <summary>The same from a card of the shop: it keeps to the picture, and comes out from behind a panel.</summary>
    public void StartFlightInStore(Vector2 startPos, Node coinsBarTransform, Node? back, CameraView camera, Action? finCallback)
    {
        var (from, to, backOffset) = camera.WorldToViewport(startPos).X switch
        {
            > 0.6f => (-3f, 0f, -1.5f),
            < 0.4f => (0f, 3f, 1.5f),
            _ => (-1.5f, 1.5f, 0f),
        };
        var rise = new Vector2(Random.Range(from, to), Random.Range(-1.8f, -0.3f));
        if (back != null)
        {
            back.Position = startPos + new Vector2(backOffset, -0.6f);
            back.SetActive(true);
        }
        PopAndFly(startPos, coinsBarTransform, finCallback, rise, 0.4f, Random.Range(1.3f, 1.5f), Random.Range(70, 300), back);
    }

    /// <summary>Scatters around a holder, then flies: the coins of a lost attempt.</summary>
    public void StartLoseFlightRandomly(
        Vector2 startPos, float randRange, Node coinsBarTransform, Node holderTransform, Action? finCallback, Node? back, float durationFactor)
    {
        Node.Position = startPos;
        back?.SetActive(true);
        var scatter = new Vector2(Random.Range(-randRange, randRange), Random.Range(-randRange, randRange));
        Node.TweenScale(1, Random.Range(0.5f, 0.65f)).Ease(Ease.OutBack);
        Node.TweenOffsetFrom(holderTransform, scatter, Random.Range(0.45f, 0.6f) * durationFactor).Ease(Ease.OutCubic).OnDone(() =>
        {
            back?.SetActive(false);
            FlyOn(coinsBarTransform, Random.Range(0.2f, 0.6f) * durationFactor, Ease.InSine, finCallback);
        });
    }

    /// <summary>Scatters around a holder, then flies: the coins of a won level.</summary>
    public void StartWinFlightRandomly(
        Vector2 startPos, float randXRange, float randYRange, Node coinsBarTransform, Node holderTransform, Action? finCallback,
        float durationFactor)
    {
        Node.Position = startPos;
        var scatter = new Vector2(Random.Range(-randXRange, randXRange), Random.Range(-0.5f * randYRange, randYRange));
        Node.TweenScale(0.8f, Random.Range(0.5f, 0.65f)).Ease(Ease.OutBack);
        Node.TweenOffsetFrom(holderTransform, scatter, Random.Range(0.3f, 0.6f) * 0.8f).Ease(Ease.OutCirc)
            .OnDone(() => FlyOn(coinsBarTransform, Random.Range(0.15f, 0.35f) * durationFactor, Ease.InCubic, finCallback));
    }

    void IPoolable<FlyingCoinController>.OnRelease()
    {
        Node.KillTweens();
        CanvasGroup.Alpha = 1;
    }

    private void FlyStraight(Vector2 startPos, Node target, Action? finCallback)
    {
        Node.Position = startPos;
        var seconds = SecondsTo(target);
        // Sideways first, then up: the way bends like that of something thrown.
        Node.TweenXOffsetFrom(target, 0, seconds).Ease(Ease.OutSine);
        Node.TweenYOffsetFrom(target, 0, seconds).Ease(Ease.InSine).OnDone(() => Land(finCallback));
    }

    private void FlyOn(Node target, float seconds, Easing ease, Action? finCallback) =>
        Node.TweenOffsetFrom(target, Vector2.Zero, seconds).Ease(ease).OnDone(() => Land(finCallback));

    private void PopAndFly(
        Vector2 startPos, Node target, Action? finCallback, Vector2 rise, float riseTime, float growth, float spin, Node? back)
    {
        Node.Position = startPos;
        var size = Node.LocalScale.X * growth;
        var flight = SecondsTo(target);
        CanvasGroup.Alpha = 0;
        CanvasGroup.TweenAlpha(1, 0.2f).Ease(Ease.InOutSine).LinkedTo(Node);
        Node.LocalScale = new Vector2(size * 0.7f);
        Node.Turn(spin, flight + riseTime).Ease(Ease.Linear);
        Node.TweenScale(size * Random.Range(1.1f, 1.4f), riseTime).Ease(Ease.OutSine);
        Node.TweenOffsetFrom(target, startPos + rise - target.Position, riseTime).Ease(Ease.OutSine).OnDone(() =>
        {
            back?.SetActive(false);
            Node.TweenScale(size, flight).Ease(Ease.InSine);
            FlyOn(target, flight, Ease.InCubic, finCallback);
        });
    }

    private float SecondsTo(Node target) => Vector2.Distance(Node.Position, target.Position) * SecondsPerUnit;

    private void Land(Action? finCallback)
    {
        finCallback?.Invoke();
        ForceDestroy();
    }
}
