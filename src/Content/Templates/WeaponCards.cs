/*
 * Builds the interface tree of one weapon roulette card and hands its parts to a WeaponKitItem.
 * The parts are made first and then nested under a root. The returned node holds the item beside
 * that root, so the item gets direct references to the parts it is to drive.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Roulette;

namespace Zorvel.Content.Templates;

/// <summary>The cards of the weapon roulette.</summary>
[Catalog]
public static class WeaponCards
{
    public static RectNode Card(World world)
    {
        var kit = Kit.Of(world);
        GameIcons.Need(world);
        // The card is fully transparent as built, so nothing of it shows until the group's alpha
        // is raised.
        var group = new CanvasGroup { Alpha = 0 };
        var preview = new Image { KeepsRatio = true, IsRayCastTarget = false };
        var next = kit.BareButton("Next", 150, 104, ButtonLook.Upgrade, null, kit.Picture("next").Filling()).With(out DefaultButton nextButton);
        var ribbon = new RectNode("New") { kit.Ribbon("", out var newTitle).Sized(220, 86).Pinned(Anchor.Top, 0, 40) }.Filling();
        var sparkle = new Pieces(world.Drawings).Twinkles(12, 1.5f, 1.2f, "sparkle-1", "sparkle-2");
        sparkle.StartsItself = false;
        var card = new RectNode("Card")
        {
            kit.Field("slot-white", 1.4f, "FFF4DC").Filling(),
            kit.Glow("FFE27A", 330, 0.9f),
            new RectNode("Weapon") { preview }.Filling(34, 50, 34, 50),
            ribbon,
            new Node("Sparkle") { sparkle }.Scaled(1 / Screen.Unit),
        }.Filling();
        var animation = new ClipPlayer { Clip = WindowMotions.Dealt };
        // The Next button hangs from the root beside the card, not inside it, so moving or scaling
        // the card node alone leaves the button in place.
        var root = new RectNode("Root") { group, animation, card, next.Pinned(Anchor.Bottom, 0, -126) }.Sized(310, 350);
        return new RectNode
        {
            new WeaponKitItem
            {
                Root = root, CanvasGroup = group, Preview = preview, NewTitle = newTitle, NewObjects = [ribbon], NextButton = nextButton,
                Animation = animation, EffectPlayer = sparkle,
            },
            root,
        }.Sized(310, 350);
    }
}
