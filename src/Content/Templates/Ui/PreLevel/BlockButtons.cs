/*
 * Builds the controls that stand around a tower block: the health upgrade on the left, and on the
 * right either a row of weapons to buy or the upgrade of the mounted one. Panel joins them under a
 * canvas of its own and gives BlockCustomizationPanel the references, with a separate fading
 * window for the whole, for the buying row and for the weapon upgrade. BuyWeapon is passed on as a
 * template instead of being placed, so the row starts empty. WeaponButtonLayout builds the weapon
 * upgrade with the sizes kept here.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Templates;

/// <summary>The buttons around the blocks of the tower. A hundred units are one of the world; zero is the middle of a block's lower edge.</summary>
[Catalog]
public static class BlockButtons
{
    internal const float UpgradeHeight = 136;
    internal const float UpgradePrice = 42;
    internal const float UpgradeValue = 42;

    /// <summary>Above the tower, below the panels.</summary>
    private const int Order = 4500;

    private const float BuyHeight = 118;
    /// <summary>
    /// Half of UpgradeHeight, so the 136 high upgrade button rests with its lower edge on zero. The
    /// 118 high buy buttons share this middle and reach from 9 to 127.
    /// </summary>
    private const float Middle = 68;

    /// <summary>The buttons on the left stand a little high, so that the lowest one leaves the house on the carriage in sight.</summary>
    private const float HealthHeight = 112;
    /// <summary>
    /// With a height of 112 the button reaches from 66 to 178 above the block's lower edge.
    /// </summary>
    private const float HealthMiddle = 122;

    private const float BlockSide = 75;

    /// <summary>No weapon reaches further.</summary>
    private const float BesideWeapon = 224;

    /// <summary>
    /// Three weapons take 3 * (112 + 8) = 360 units. The row's middle lies at 75 + 8 + 180 = 263,
    /// so its left edge is at 83, one gap from the block's side.
    /// </summary>
    private const float WeaponWidth = 112;
    private const float Gap = 8;

    public static Node Panel(World world)
    {
        var (window, buyPanel, upgradePanel) = (Fading<DefaultWindow>(), Fading<DefaultWindow>(), Fading<WeaponUpgradeWindow>());
        var upgradeBlock = UpgradeBlock(Kit.Of(world), out var level);
        var upgradeWeapon = WeaponButtonLayout.Build(world);
        // Positions count from the middle of the pinned part, hence the half widths: a part 252
        // wide beside the weapon gets 224 + 126 = 350 and so begins at 224. The root has no size,
        // which makes zero the block's point.
        return new RectNode
        {
            new Canvas { Order = Order, StandsAlone = true },
            new RayCaster(),
            window,
            new BlockCustomizationPanel
            {
                BuyWeaponButtonTemplate = world.Assets.Template(BuyWeapon), UpgradeBlockButton = upgradeBlock, UpgradeWeaponButton = upgradeWeapon,
                Window = window, BuyWeaponPanel = buyPanel, UpgradeWeaponPanel = upgradePanel,
            },
            level.Pinned(Anchor.Middle, -26, 26),
            upgradeBlock.Rect.Pinned(Anchor.Middle, -BlockSide - Gap - upgradeBlock.Rect.Size.X / 2, HealthMiddle),
            new RectNode("Weapons") { buyPanel, new RowGroup { Spacing = Gap } }
                .Sized(3 * (WeaponWidth + Gap), BuyHeight).Pinned(Anchor.Middle, BlockSide + Gap + 1.5f * (WeaponWidth + Gap), Middle),
            new RectNode("Weapon") { upgradePanel, upgradeWeapon.Rect }
                .Sized(upgradeWeapon.Rect.Size.X, UpgradeHeight).Pinned(Anchor.Middle, BesideWeapon + upgradeWeapon.Rect.Size.X / 2, Middle),
        }.Sized(0, 0).Scaled(Screen.Unit);
    }

    public static Node BuyWeapon(World world)
    {
        var preview = Kit.Blank();
        var ware = Kit.Of(world).Ware("Buy", WeaponWidth, BuyHeight, pointsLeft: false, new RectNode("Preview") { new RectNode("Picture") { preview }.Filling(-12, -22, -12, -6) });
        // ShowAnim only refers to the clip player, so the player has to be added to the button as
        // well as the component that uses it.
        var animation = new DelayedAnimationComponent { ShowAnim = new ClipPlayer { Clip = ScreenMotions.Pop } };
        ware.Button.Add(animation.ShowAnim);
        ware.Button.Add(animation);
        ware.Button.Add(new BuyWeaponButton
        {
            PriceText = ware.Price, PreviewImage = preview, AnimationComponent = animation, OnStateObjects = ware.Affordable, OffStateObjects = ware.Dear,
            ButtonSound = UISoundType.WeaponMounted,
        });
        return ware.Button;
    }

    private static T Fading<T>() where T : BaseWindow, new() => new() { ShowDuration = 0.15f, HideDuration = 0.12f };

    private static UpgradeBlockButton UpgradeBlock(Kit kit, out RectNode level)
    {
        // Handed out separately because Panel places the level on the block itself, though the
        // button writes its text.
        level = kit.Title("", 34, out var levelText).Sized(90, 44);
        var max = kit.Title("", 40).Saying(Localization.Menu.MAX).AlongBottom(46).Asleep();
        var facts = kit.Measure("health", UpgradeValue, out var healthText);
        var ware = kit.Ware("Upgrade block", 154, HealthHeight, pointsLeft: false, facts, priceSize: UpgradePrice);
        // MAX goes on the finished face, at the bottom and asleep. The button can swap it with the
        // parent of the price label, so the whole price line gives way and not just its number.
        var face = ware.Button.Find("Face")!;
        face.Add(max);
        var button = new UpgradeBlockButton
        {
            PriceText = ware.Price, HpNumberText = healthText, LevelNumberText = levelText,
            MaxLevelObjectDisable = [ware.Price.Node.Parent!], MaxLevelObjectEnable = max, ButtonSound = UISoundType.BlockImproved,
            OnStateObjects = ware.Affordable, OffStateObjects = ware.Dear,
        };
        ware.Button.Add(button);
        return button;
    }
}
