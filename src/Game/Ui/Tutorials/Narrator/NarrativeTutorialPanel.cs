using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Keys = Zorvel.Services.Localization.NarrativeTutorial;

namespace Zorvel.Ui.Tutorials;

/// <summary>The narrator with her bubble, above or below what she speaks of. A tap hurries her; the next one may send her away.</summary>
public sealed class NarrativeTutorialPanel : BaseWindow
{
    /// <summary>At the top, where a lesson has its cross.</summary>
    private const float HeadRoom = 130;

    private const float SecondsToNotice = 0.5f;

    [Inject] private readonly ILocalization _localization = null!;

    private NarrativeTutorialItem? _currentItem;
    private bool _isCloseSpaceAvailable;
    private float _start;

    /// <summary>Keeps taps from what lies below, but for its gap.</summary>
    public required Graphic BlockImage { get; init; }

    public required Button CloseSpace { get; init; }

    /// <summary>From the tallest to the lowest; she takes the first that there is room for.</summary>
    public required IReadOnlyList<NarrativeTutorialItem> NarrativeTutorialItems { get; init; }

    /// <summary>Whether what the player does now can be an answer to her.</summary>
    public bool IsNoticed => IsShown && World.Clock.RealTime - _start >= SecondsToNotice;

    /// <param name="beside">A part of the world that she must not cover.</param>
    public void Say(TutorialState state, Bounds? beside, bool closable, bool crouches = false)
    {
        (_isCloseSpaceAvailable, _start) = (closable, World.Clock.RealTime);
        _currentItem?.Node.SetActive(false);
        _currentItem = Place(beside, crouches);
        _currentItem.Say(_localization.Localize(NarratorLines.KeyOf(state)), closable);
        Show();
        World.Events.Add("Narrator", "says", state);
    }

    protected override void OnAwake() => CloseSpace.Clicked += OnCloseSpaceClicked;

    protected override void OnHiding()
    {
        base.OnHiding();
        _currentItem?.SetAllTextVisible();
    }

    private NarrativeTutorialItem Place(Bounds? beside, bool crouches)
    {
        var (bottom, top) = (Rect.LocalBounds.Bottom, Rect.LocalBounds.Top - HeadRoom);
        if (beside is { } area)
        {
            var (from, to) = (Rect.FromWorld(area.Min).Y, Rect.FromWorld(area.Max).Y);
            var room = crouches ? NarrativeTutorialItems[^1].Rect.Size.Y : Rect.Size.Y;
            (bottom, top) = from - bottom > top - to ? (Math.Max(bottom, from - room), from) : (to, Math.Min(top, to + room));
        }
        var item = NarrativeTutorialItems.FirstOrDefault(item => item.Rect.Size.Y <= top - bottom) ?? NarrativeTutorialItems[^1];
        var farthest = (Rect.Size.Y - item.Rect.Size.Y) / 2;
        item.Rect.AnchoredPosition = new(0, Math.Clamp((bottom + top) / 2 - Rect.LocalBounds.Center.Y, -farthest, farthest));
        return item;
    }

    private void OnCloseSpaceClicked()
    {
        if (_currentItem is { IsTyping: true })
            _currentItem.SetAllTextVisible();
        else if (_isCloseSpaceAvailable && IsNoticed)
            Hide();
    }
}

internal static class NarratorLines
{
    public static string KeyOf(TutorialState state) => state switch
    {
        TutorialState.Welcome => Keys.WELCOME,
        TutorialState.Welcome2 => Keys.WELCOME2,
        TutorialState.Welcome3 => Keys.WELCOME3,
        TutorialState.BuyBlock => Keys.BLOCK_BUY,
        TutorialState.UpgradeEnergy => Keys.ENERGY_UPGRADE,
        TutorialState.WeaponBuy => Keys.WEAPON_BUY,
        TutorialState.EnemyTower => Keys.ENEMY_TOWER,
        TutorialState.Shotgun => Keys.SHOTGUN,
        TutorialState.BlocksDrag => Keys.BLOCKS_DRAG,
        TutorialState.DailyQuest => Keys.DAILY_QUEST,
        TutorialState.EvoWeapon => Keys.EVO_WEAPON,
        TutorialState.InventoryToolbarClick => Keys.INVENTORY_TOOLBAR_CLICK,
        TutorialState.InventoryItemClick => Keys.INVENTORY_ITEM_CLICK,
        TutorialState.InventorySell => Keys.INVENTORY_SELL,
        TutorialState.LvlWon => Keys.LVL_WON,
        TutorialState.BackpackToolbarClick => Keys.BACKPACK_TOOLBAR_CLICK,
        TutorialState.PortalClick => Keys.PORTAL_CLICK,
        TutorialState.BossPlayClick => Keys.BOSS_PLAY_CLICK,
        TutorialState.GlobalWeaponClick => Keys.GLOBAL_WEAPON_CLICK,
        TutorialState.GlobalWeaponClick2 => Keys.GLOBAL_WEAPON_CLICK2,
        _ => throw new ArgumentOutOfRangeException(nameof(state), state, null),
    };
}
