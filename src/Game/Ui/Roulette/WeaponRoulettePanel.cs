/*
 * Runs one deal of weapons. SetData has to come first: it fills the items and clears the flags.
 * Show then starts the Deal routine, which reveals the items in turn and waits for the player. If
 * nothing was swapped, Deal confirms, lets the weapons fly off and hides the window; after a swap
 * it stops, and the OK button has to end it. Both ways set IsConfirmed, on which WeaponRoulette
 * waits.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Roulette;

/// <summary>
/// Deals the weapons of a level: they pop up one after the other, can be swapped for a while, and fly to the tower. Who swaps one has
/// all the time he wants.
/// </summary>
public sealed class WeaponRoulettePanel : BaseWindow
{
    /// <summary>From here on players know their weapons.</summary>
    private const int FirstQuickLevel = 6;

    private const float SecondsToChoose = 6;
    private const float SecondsToLearn = 4;
    private const float SecondsToRecognise = 3;
    private const float SecondsBetweenWeapons = 0.25f;
    private const float SecondsBetweenFlights = 0.12f;
    private const float FlightSeconds = 0.45f;

    private static readonly Vector2 BesideBlock = new(0.5f, 0);
    private static readonly Vector2 BesideWeapon = new(1.5f, 0);

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IZorvelRuntimeService _zorvelRuntimeService = null!;
    [Inject] private readonly IWeaponLevelKitService _weaponKits = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    private IReadOnlyList<WeaponKitItem> _items = [];
    /// <summary>
    /// Lengthens the wait in ResolveShowDuration. Set from the kit as dealt; swaps don't change it.
    /// </summary>
    private bool _isNewWeaponExist;
    /// <summary>
    /// Set by the first swap, and keeps Deal from closing the window on its own.
    /// </summary>
    private bool _isSwapping;

    public required Node WeaponKitRoot { get; init; }

    public required Template WeaponKitItemTemplate { get; init; }

    public required BaseButton OkButton { get; init; }

    public required BaseUIItem Back { get; init; }

    public bool IsConfirmed { get; private set; }

    public void SetData(IReadOnlyList<WeaponConfig> configs)
    {
        // Items are reused while the number stays the same, which also keeps their click handlers
        // from being added twice.
        if (_items.Count != configs.Count)
            CreateItems(configs.Count);
        (IsConfirmed, _isSwapping) = (false, false);
        _isNewWeaponExist = configs.Any(config => _weaponKits.IsNewType(config.WeaponType));
        foreach (var (item, config) in _items.Zip(configs))
            item.SetData(config, _weaponKits.IsNewType(config.WeaponType), HasOthers(config));
    }

    public override void Show(Action? callback = null)
    {
        base.Show(callback);
        // A former deal may still be in its flight, and its last step would hide the window just
        // shown.
        StopRoutines();
        StartRoutine(Deal());
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        OkButton.OnClicked += Confirm;
    }

    private void Confirm()
    {
        // Otherwise Deal would go on after the tap and send the weapons flying from a closed
        // window.
        StopRoutines();
        IsConfirmed = true;
        Hide();
    }

    private void CreateItems(int count)
    {
        WeaponKitRoot.DestroyChildren();
        _items = [.. Enumerable.Range(0, count).Select(_ => _container.Spawn<WeaponKitItem>(WeaponKitItemTemplate, WeaponKitRoot))];
        foreach (var item in _items)
            item.OnNextClicked += () => OnNextCalled(item);
    }

    private void OnNextCalled(WeaponKitItem item)
    {
        // Deal confirms before the flight, so a tap on a weapon already leaving must not change
        // the kit.
        if (IsConfirmed)
            return;
        _isSwapping = true;
        var next = _weaponKits.ChangeToNextWeapon(item.Config!);
        item.SetData(next, isNew: false, HasOthers(next));
        item.PlayAnim();
    }

    /// <summary>The next one may be any of its reach, so the player must have come to know them all.</summary>
    private bool HasOthers(WeaponConfig config)
    {
        // With three kinds of one reach and one of them not yet opened, the answer is false; so it
        // is with a single kind.
        var kinds = _weaponKits.GetWeaponsOfDistance(config.DistanceType).Select(static same => same.WeaponType).ToList();
        return kinds.Count > 1 && !kinds.Except(_weaponKits.AllOpenedWeaponTypes).Any();
    }

    private IEnumerator<Pause> Deal()
    {
        Back.Show();
        // Reused items still lie where the last flight left them, shrunk and faded. All are hidden
        // before the first one pops up.
        foreach (var item in _items)
            Reset(item);
        foreach (var item in _items)
        {
            item.CanvasGroup.Alpha = 1;
            _audioService.PlaySound(UISoundType.RouletteWeaponSpawn);
            item.PlayAnim();
            yield return Pause.Seconds(SecondsBetweenWeapons);
        }
        yield return Pause.Seconds(ResolveShowDuration());
        // Looked at only once the wait is over, so a swap at any time since the deal began counts,
        // even while later weapons were still appearing.
        if (_isSwapping)
            yield break;
        // Set before the flight, so whoever waits for the choice goes on while the weapons are in
        // the air.
        IsConfirmed = true;
        Back.Hide();
        // Null when there is no level or no block; adding to null gives null, so every target
        // below is null too.
        var target = _zorvelRuntimeService.LevelIfBuilt?.Tower.Blocks.List.LastOrDefault()?.Bounds.Center + BesideBlock;
        foreach (var item in _items)
        {
            // With the last block's centre at x = 2, the start is 2.5 and the weapons go to 4,
            // 5.5, 7 and so on.
            target += BesideWeapon;
            Leave(item, target);
            // Weapons without a target fade together, with no pause between them.
            if (target != null)
                yield return Pause.Seconds(SecondsBetweenFlights);
        }
        // An empty window would still catch the player's taps.
        yield return Pause.Seconds(FlightSeconds);
        Hide();
    }

    private float ResolveShowDuration()
    {
        // One weapon that can be swapped is enough for the longest wait, whatever the level.
        if (_items.Any(static item => item.NextButton.Node.ActiveSelf))
            return SecondsToChoose;
        // Level 5 gives 4 seconds; level 6 gives 3, or 4 if the kit holds a new kind.
        return _generalProgressService.LevelShowNumber < FirstQuickLevel || _isNewWeaponExist ? SecondsToLearn : SecondsToRecognise;
    }

    private static void Reset(WeaponKitItem item)
    {
        // A tween still running would move or shrink the item again after the reset.
        item.Root.KillTweens();
        item.Root.LocalPosition = Vector2.Zero;
        item.Root.LocalScale = Vector2.One;
        item.CanvasGroup.Alpha = 0;
    }

    /// <param name="target">Beside the tower; without a block the weapon just fades.</param>
    private void Leave(WeaponKitItem item, Vector2? target)
    {
        item.CanvasGroup.TweenAlpha(0, FlightSeconds).Ease(Ease.InQuint).LinkedTo(item.Root);
        if (target is not { } place)
            return;
        item.Root.TweenPosition(place, FlightSeconds);
        item.Root.TweenScale(0, FlightSeconds);
        _audioService.PlaySound(UISoundType.RouletteWeaponPlacement);
    }
}

/// <inheritdoc/>
public sealed class WeaponRoulette(World world, Container container, IPanelService panelService) : IWeaponRoulette
{
    public async Task Show(IReadOnlyList<WeaponConfig> kit)
    {
        var panel = await panelService.GetPanel<WeaponRoulettePanel>(PanelName.WeaponRoulette, container);
        // Has to come before the wait: on a panel used before, IsConfirmed would still be true and
        // the wait would end at once.
        panel.SetData(kit);
        panel.Show();
        await world.Waits.Until(() => panel.IsConfirmed, panel.DestroyToken);
    }
}
