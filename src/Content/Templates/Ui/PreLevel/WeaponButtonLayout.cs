/*
 * Builds the weapon upgrade button and the signs that go with it. Build sets up the ware with
 * damage, stages and price, then adds the lock, the outlook, the cards and the level plate, and
 * finally an UpgradeWeaponButton that holds references to them all. Several parts share a place
 * and start asleep, so the button component decides which is seen. Lock and Outlook return their
 * view component, whose node Build then attaches. BlockButtons places the result and provides the
 * sizes.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Templates;

/// <summary>The button that improves a block's weapon, and on the weapon its level or the outlook on its evolution.</summary>
internal static class WeaponButtonLayout
{
    private const string Gold = "FFE14A";

    public static UpgradeWeaponButton Build(World world)
    {
        var kit = Kit.Of(world);
        // The damage ends at 0.54 of the width and the pips begin at 0.6, which keeps a long
        // number off the pips.
        var facts = new RectNode("Facts")
        {
            kit.Measure("attack", BlockButtons.UpgradeValue, out var damage).Spanning(Anchor.BottomLeft, new(0.54f, 1)),
            kit.Pips(5, 23, out var stages).Spanning(new(0.6f, 0), Anchor.TopRight),
        };
        // Lies over the same area as the facts and starts asleep: the button shows either the
        // stages or the word for evolution.
        var evolution = kit.Title("", 38, Gold).Saying(Localization.Ability.EVOLUTION).Filling(left: 6, right: 20).Asleep();
        var max = kit.Title("", 42).Saying(Localization.Menu.MAX).AlongBottom(46).Asleep();
        var news = new RectNode("News") { facts.Filling(), evolution };
        var ware = kit.Ware("Upgrade weapon", 252, BlockButtons.UpgradeHeight, pointsLeft: true, news, "up", BlockButtons.UpgradePrice);
        // The lock goes on the face and covers it, while the outlook and the cards go on the
        // button itself, since they reach beyond the face.
        var (waits, outlook, cards) = (Lock(world), Outlook(world), Cards(world));
        var face = ware.Button.Find("Face")!;
        face.Add(waits.Node);
        face.Add(max);
        var plate = new RectNode("Level") { kit.Sheet("bar-frame", 0.6f), kit.Title("", 28, out var level, Gold).Filling(6, 4, 6, 4) };
        // The plate is 88 wide and starts 98 left of the button, so it ends 10 before it, on the
        // weapon.
        ware.Button.Add(plate.Sized(88, 42).Pinned(Anchor.BottomLeft, -98, -4));
        ware.Button.Add(outlook.Node);
        ware.Button.Add(cards);
        var button = new UpgradeWeaponButton
        {
            ButtonSound = UISoundType.WeaponImproved,
            PriceText = ware.Price, DamageText = damage, LevelText = level, UpgradeStagesImages = stages,
            StagesObject = facts, EvolutionObject = evolution, BuffMark = cards, BlockEvoByGlobalLeveling = waits, LvlUpDataView = outlook,
            PriceObject = ware.Price.Node.Parent!, MaxLevelObjectEnable = max, ShowAfterEvoAnim = new ClipPlayer { Clip = ScreenMotions.Pop },
            HideDuration = 0.12f, OnStateObjects = ware.Affordable, OffStateObjects = ware.Dear,
        };
        // The clip player was created inside the initializer, where it was only referred to; it
        // needs a node to play on.
        ware.Button.Add(button.ShowAfterEvoAnim);
        ware.Button.Add(button);
        return button;
    }

    /// <summary>Promises the choice of a buff.</summary>
    private static RectNode Cards(World world) => new RectNode("Cards")
    {
        Kit.Of(world).Drawing("buffs/more-boosters"),
        new ClipPlayer { Clip = WindowMotions.Beckon, StartsItself = true },
    }.Sized(58, 58).At(111, 46).Asleep();

    private static EvolutionLockView Lock(World world)
    {
        var kit = Kit.Of(world);
        // The results are dropped, so the lookup itself is what counts: it asks for the detail
        // drawing of each configured weapon while the button is being built. The chip below stays
        // blank until the view gives it a picture.
        foreach (var icons in GameIcons.Config.Weapons)
            _ = world.Drawings[icons.Detail];
        var chip = Kit.Blank();
        var words = kit.Title("", 34, out var hint);
        hint.Wraps = true;
        var ready = kit.Badge().Pinned(Anchor.TopRight, 34, 34).Scaled(0.65f);
        // The whole lock sleeps until needed, so the ready mark inside is left awake and the view
        // can set it on its own.
        var view = new EvolutionLockView { Chip = chip, Hint = hint, ReadyMark = ready };
        _ = new RectNode("Lock")
        {
            view,
            new RectNode("Chip") { chip, kit.Icon("lock", 38).Pinned(Anchor.BottomRight, 10, -4) }.Sized(64, 64).Pinned(Anchor.Top),
            words.AlongBottom(40),
            ready,
        }.Filling().Asleep();
        return view;
    }

    private static LvlUpDataView Outlook(World world)
    {
        // Two lines of one make, so level and damage line up. Their labels and arrows come back
        // through the out parameters for the view to write and colour.
        var levels = Change(world, out var level, out var levelArrow, out var nextLevel);
        var damages = Change(world, out var damage, out var damageArrow, out var nextDamage);
        var view = new LvlUpDataView
        {
            CurrentLvlText = level, NextLvlText = nextLevel, CurrentDamageText = damage, NextDamageText = nextDamage, Arrows = [levelArrow, damageArrow],
            ActiveColors = (Color.White, Color.Hex(Kit.Gain)), InactiveColors = (Color.Hex("C5C9DB"), Color.Hex("9AA0B8")),
        };
        // Starts 194 left of the button and is 180 wide, so it ends 14 before the button's edge.
        _ = new RectNode("Outlook")
        {
            view,
            damages.AlongTop(34),
            levels.AlongBottom(34),
            Kit.Of(world).Icon("attack", 38).Pinned(Anchor.TopLeft, -24, 2),
        }.Sized(180, 130).Pinned(Anchor.Left, -194, 0).Asleep();
        return view;
    }

    /// <summary>A value, an arrow, and what becomes of the value.</summary>
    private static RectNode Change(World world, out Label before, out Image arrow, out Label after)
    {
        var kit = Kit.Of(world);
        var pointer = kit.Icon("up", 22).Turned(-90);
        arrow = pointer.Need<Image>();
        // The labels leave 0.43 to 0.57 of the width free for the arrow. In the outlook's 180
        // units that is about 25, enough for the icon of 22.
        return new RectNode("Change")
        {
            new Image { Sprite = world.Drawings["buffs/well"].Whole, BorderScale = 0.55f, Color = Color.White.WithAlpha(0.88f), IsRayCastTarget = false },
            kit.Title("", 28, out before).Spanning(new(0.05f, 0), new(0.43f, 1)),
            pointer,
            kit.Title("", 28, out after).Spanning(new(0.57f, 0), new(0.96f, 1)),
        };
    }
}
