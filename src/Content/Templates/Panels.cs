using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

/// <summary>The windows of the game.</summary>
[Catalog]
public static partial class Panels
{
    /// <summary>Above all panels of a mode.</summary>
    private const int CurtainOrder = 9000;

    /// <summary>All of them, by the names under which they are opened.</summary>
    public static PanelsStaticData All() => new(
        new(PanelName.FinalCurtain, AssetReference.To(FinalCurtain)),
        new(PanelName.CoinsFlightPanel, AssetReference.To(CoinsFlightPanel)),
        new(PanelName.Toolbar, AssetReference.To(ZorvelPreLevelPanel)),
        new(PanelName.ZorvelGamePanel, AssetReference.To(ZorvelGamePanel)),
        new(PanelName.VictoryPanel, AssetReference.To(VictoryPanel)),
        new(PanelName.GameRewardsPanel, AssetReference.To(GameRewardsPanel)),
        new(PanelName.ConversionPanel, AssetReference.To(ConversionPanel)),
        new(PanelName.MiniRewardsPanel, AssetReference.To(MiniRewardsPanel), UnloadAfterClose: true),
        new(PanelName.CoinsX2Panel, AssetReference.To(CoinsX2Panel)),
        new(PanelName.WeaponRoulette, AssetReference.To(WeaponRoulettePanel)),
        new(PanelName.RoadMap, AssetReference.To(RoadmapPanel)),
        new(PanelName.PausePanel, AssetReference.To(PausePanel)),
        new(PanelName.SettingsPanel, AssetReference.To(SettingsPanel)),
        new(PanelName.BadConnectionPanel, AssetReference.To(BadConnectionPanel), UnloadAfterClose: true),
        new(PanelName.AppUpdatePanel, AssetReference.To(AppUpdatePanel), UnloadAfterClose: true));

    public static RectNode FinalCurtain(World world)
    {
        var kit = Kit.Of(world);
        var wheel = new RectNode("Wheel") { new Image { Sprite = world.Drawings["tower/wheel"].Whole }, new Spinner(-200) }.Sized(164, 164);
        return new RectNode
        {
            new IDComponent(),
            new Canvas { StandsAlone = true, Order = CurtainOrder },
            new RayCaster(),
            new FinalCurtainUI { ShowDuration = 0.25f, HideDuration = 0.35f, LoadingObject = wheel },
            new PlainArea { Color = Color.Hex("#3B2E63") },
            kit.RayWheel("6A5FB8", 0.4f, 1500, 10),
            kit.Title("ZORVEL", 190, "FFC531").Sized(1000, 230).Pinned(Anchor.Middle, 0, 190),
            wheel,
        }.Filling();
    }

    public static RectNode AppUpdatePanel(World world)
    {
        var kit = Kit.Of(world);
        var update = kit.Button("UPDATE", 420, 160).With(out DefaultButton updateButton);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var title = kit.Ribbon("", out var titleText);
        var info = kit.Text("", 44, out var infoText);
        var amount = kit.Title("", 80, out var amountText);
        infoText.Wraps = true;
        infoText.Alignment = Anchor.Middle;
        return new RectNode
        {
            new IDComponent(),
            new AppUpdatePanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, TitleText = titleText, InfoText = infoText, AmountText = amountText,
                UpdateButton = updateButton, CloseButton = closeButton,
            },
            new PlainArea { Color = Color.Hex("#2B1B33B0") },
            kit.Panel(
                "", null,
                title.Pinned(Anchor.Top, 0, 130),
                info.Spanning(Anchor.TopLeft, Anchor.TopRight, 30, 90, 30, -330),
                kit.Icon("gem", 130).Pinned(Anchor.Middle, -90, -40),
                amount.Pinned(Anchor.Middle, 90, -40).Sized(200, 100),
                update.Pinned(Anchor.Bottom, 0, 20),
                close.Pinned(Anchor.TopRight, 60, 80)).Sized(900, 860),
        }.Filling();
    }
}
