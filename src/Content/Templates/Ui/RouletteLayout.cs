using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Roulette;

namespace Zorvel.Content.Templates;

/// <summary>The dealing of a level's weapons.</summary>
[Catalog]
public static class RouletteLayout
{
    public static RectNode WeaponRoulettePanel(World world)
    {
        var kit = Kit.Of(world);
        var ok = kit.Button("OK", Localization.App.OK, 360, 160).With(out DefaultButton okButton);
        ok.Add(new EscapeKey());
        var banner = kit.Banner(out _).Sized(1000, 172).Pinned(Anchor.Middle, 0, 560).Saying(Localization.Reward.WEAPON_KIT);
        var back = new DefaultWindow { ShowDuration = 0.2f, HideDuration = 0.25f };
        var cards = new RectNode("Cards") { new RowGroup { Spacing = 22, ChildAlignment = Anchor.Middle } }.Sized(1040, 350).Pinned(Anchor.Middle, 0, 180);
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            new WeaponRoulettePanel
            {
                ShowDuration = 0.15f, HideDuration = 0.2f, WeaponKitRoot = cards,
                WeaponKitItemTemplate = world.Assets.Template(WeaponCards.Card), OkButton = okButton, Back = back,
            },
            new RectNode("Back") { new CanvasGroup { Alpha = 0 }, back, kit.Glory(180), banner, ok.Pinned(Anchor.Middle, 0, -290) }.Filling(),
            cards,
        }.Filling();
    }
}

/// <summary>The cards of the weapon roulette.</summary>
[Catalog]
public static class WeaponCards
{
    public static RectNode Card(World world)
    {
        var kit = Kit.Of(world);
        GameIcons.Need(world);
        var group = new CanvasGroup { Alpha = 0 };
        var preview = Kit.Blank();
        var next = kit.BareButton("Next", 150, 104, ButtonLook.Upgrade, null, kit.Picture("next").Filling()).With(out DefaultButton nextButton);
        var ribbon = new RectNode("New") { kit.Ribbon("", out var newTitle).Sized(280, 86).Pinned(Anchor.Top, 0, 40) }.Filling();
        var sparkle = new Pieces(world.Drawings).Twinkles(12, 1.5f, 1.2f, Bits.Sparkles);
        sparkle.StartsItself = false;
        var field = kit.Coloured("slot-white", 1.6f, "FFFFFF");
        var card = new RectNode("Card")
        {
            field.Filling(),
            kit.Glow("FFFFFF", 330, 0.9f),
            new RectNode("Weapon") { preview }.Filling(16, 24, 16, 64).Turned(14),
            kit.Title("", 44, out var name).Sized(284, 60).Pinned(Anchor.Bottom, 0, 16),
            ribbon,
            new Node("Sparkle") { sparkle }.Scaled(1 / Screen.Unit),
        }.Filling();
        var animation = new ClipPlayer { Clip = WindowMotions.Dealt };
        var root = new RectNode("Root") { group, animation, card, next.Pinned(Anchor.Bottom, 0, -126) }.Sized(310, 350);
        return new RectNode
        {
            new WeaponKitItem
            {
                Root = root, CanvasGroup = group, Preview = preview, Back = field.Get<Image>()!, NameText = name, NewTitle = newTitle,
                NewObjects = [ribbon], NextButton = nextButton, Animation = animation, EffectPlayer = sparkle,
            },
            root,
        }.Sized(310, 350);
    }
}
