/*
 * Stages the opening of a portal and works out where each piece lands. Play places the views by
 * LootGrid, wakes the gate and then lets the pieces out one at a time until End raises OnEnded;
 * Skip cancels that and lets out the rest in one go. Both paths advance through Spit, which alone
 * moves _next on, so a skip continues where the play has stopped. Clear stops a running play
 * through Hush and hides the views before the next one.
 */
using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Cameras;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Shop.Portals;

/// <summary>Lets the portal wake and spit out its loot piece by piece, holding its breath before a record.</summary>
public sealed class LootReveal : Component
{
    /// <summary>Until the portal's sound locks.</summary>
    private const float WakingSeconds = 0.85f;
    private const float Gap = 0.08f;
    private const float Suspense = 0.5f;
    private const float FlightSeconds = 0.3f;

    private static readonly Color PortalColor = Color.Hex("F6B5FF");

    [Inject] private readonly IAudioService _audio = null!;
    [Inject] private readonly IEffectsService _effects = null!;
    [Inject] private readonly ShakeCameraService _shakeCamera = null!;

    private IReadOnlyList<Loot> _loot = [];
    /// <summary>
    /// Set while pieces are coming out. Hush and End make it null, and Skip then does nothing, so a
    /// skip after the end raises no second OnEnded.
    /// </summary>
    private CancellationTokenSource? _playing;
    private int _next;

    /// <summary>The last piece is out.</summary>
    public event Action? OnEnded;

    public required PortalGate Gate { get; init; }

    public required IReadOnlyList<LootView> Views { get; init; }

    /// <summary>Covers the screen for a moment.</summary>
    public required Graphic Flash { get; init; }

    private UISoundType WakingSound => _loot is [{ Count: not null }, ..] ? UISoundType.ShopTowerPortalActivate : UISoundType.ShopHeroPortalActivate;

    public async Task Play(IReadOnlyList<Loot> loot)
    {
        // Clear comes before the new loot is stored, because Hush picks the sound to stop by the
        // old loot.
        Clear();
        _loot = loot;
        for (var i = 0; i < loot.Count; i++)
            Views[i].SetData(loot[i], LootGrid.PlaceOf(i, loot.Count), LootGrid.SizeOf(loot.Count));
        var token = (_playing = new()).Token;
        await Wake(token);
        while (_next < loot.Count)
            await (loot[_next].IsRecord ? RevealRecord(token) : RevealNext(Gap, token));
        End();
    }

    /// <summary>Shows the rest at once.</summary>
    public void Skip()
    {
        if (_playing == null)
            return;
        // Without the cancel, Play would wake from its wait later and end a second time.
        Hush();
        _audio.PlaySound(UISoundType.ShopTowerPortalX6);
        while (_next < _loot.Count)
            Spit();
        End();
    }

    public void Clear()
    {
        Hush();
        _next = 0;
        foreach (var view in Views)
            view.Clear();
    }

    protected override void OnDestroy() => _playing?.Cancel();

    private async Task Wake(CancellationToken token)
    {
        _audio.PlaySound(WakingSound);
        Gate.Charge(PortalColor);
        await World.Waits.Seconds(WakingSeconds, token);
        Blaze(PortalColor, 0.55f);
    }

    private async Task RevealRecord(CancellationToken token)
    {
        var color = _loot[_next].Color;
        _audio.PlaySound(UISoundType.PortalRecord);
        Gate.Charge(color);
        await World.Waits.Seconds(Suspense, token);
        Blaze(color, 0.7f);
        _shakeCamera.PlayerDeathShake();
        // The interface goes with the camera, so it has to tremble by itself.
        Node.KillTweens(complete: true);
        _ = Node.ShakePosition(new Vector2(22), Suspense, vibrato: 24).InRealTime();
        // A record is held back for 0.5 seconds and then has 0.58 to itself before the next piece.
        await RevealNext(Suspense + Gap, token);
    }

    private Task RevealNext(float pause, CancellationToken token)
    {
        // The sound and the recoil read the piece at _next, so they must come before Spit moves it
        // on.
        _audio.PlaySound(_loot[_next].Count == null ? UISoundType.ShopHeroPortalX1 : UISoundType.ShopTowerPortalX1);
        Gate.Recoil(_loot[_next].IsRecord ? 0.18f : 0.07f);
        Spit();
        return World.Waits.Seconds(pause, token);
    }

    private void Spit()
    {
        // Taken before the increment, since the sparkle runs only when the flight is over and
        // _next has moved on.
        var (view, loot) = (Views[_next], _loot[_next]);
        view.FlyIn(Gate.Swirl.Position, FlightSeconds, spin: _next++ % 2 == 0 ? 140 : -140).OnDone(() => Sparkle(view, loot));
    }

    private void Sparkle(LootView view, Loot loot)
    {
        PlayOn(view, EffectName.UIStuffRewardItem)?.Tint(loot.Color);
        if (loot.IsRecord)
            PlayOn(view, EffectName.UIPurchaseEffect);
    }

    private EffectPlayer? PlayOn(LootView view, EffectName name)
    {
        if (_effects.GetUIEffect(name) is not { } effect)
            return null;
        effect.Node.Position = view.Node.Position;
        effect.Play(isUIParticle: true);
        return effect;
    }

    private void Blaze(Color color, float alpha)
    {
        World.Tweens.Kill(Flash);
        Flash.Color = color.WithAlpha(alpha);
        Flash.TweenAlpha(0, 0.35f).InRealTime();
    }

    private void Hush()
    {
        if (_playing == null)
            return;
        _playing.Cancel();
        _playing = null;
        _audio.TryStopSound(WakingSound);
        _audio.TryStopSound(UISoundType.PortalRecord);
        Gate.Calm();
    }

    private void End()
    {
        _playing = null;
        World.Events.Add("Portal", "revealed", _next);
        OnEnded?.Invoke();
    }
}

/// <summary>Where the loot lies: in rows of about the same length around the middle, and the less of it the larger.</summary>
public static class LootGrid
{
    private const float Gutter = 12;

    public static float SizeOf(int count) => count switch { 1 => 440, <= 3 => 300, <= 12 => 232, _ => 182 };

    /// <summary>
    /// Expects a count of at least 1 and an index below it. Five pieces take two rows, beginning at
    /// 0 and 3. Piece 4 lies in row 1, whose middle is 3.5, so its place is (0.5, -0.5) times 232 +
    /// 12, which is (122, -122).
    /// </summary>
    public static Vector2 PlaceOf(int index, int count)
    {
        var columns = count > 12 ? 5 : 4;
        var rows = (count + columns - 1) / columns;
        var row = 0;
        while (index >= FirstOf(row + 1))
            row++;
        var middle = (FirstOf(row) + FirstOf(row + 1) - 1) / 2f;
        return new Vector2(index - middle, (rows - 1) / 2f - row) * (SizeOf(count) + Gutter);

        // Adding half the rows rounds to the nearest, which spreads the pieces evenly: ten in
        // three rows begin at 0, 3 and 7, making rows of 3, 4 and 3. For the line after the last
        // it gives count, so the search above ends.
        int FirstOf(int line) => (line * count + rows / 2) / rows;
    }
}
