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
