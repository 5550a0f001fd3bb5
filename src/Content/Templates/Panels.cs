using Zorvel.Framework.Panels;

namespace Zorvel.Content.Templates;

/// <summary>The windows of the game.</summary>
public static class Panels
{
    /// <summary>All of them, by the names under which they are opened.</summary>
    public static PanelsStaticData All() => new(
        new(PanelName.FinalCurtain, AssetReference.To(CurtainLayout.FinalCurtain)),
        new(PanelName.CoinsFlightPanel, AssetReference.To(CoinsFlightLayout.CoinsFlightPanel)),
        new(PanelName.Toolbar, AssetReference.To(HomeLayout.ZorvelPreLevelPanel)),
        new(PanelName.ZorvelGamePanel, AssetReference.To(BattleLayout.ZorvelGamePanel)),
        new(PanelName.VictoryPanel, AssetReference.To(VictoryLayout.VictoryPanel)),
        new(PanelName.GameRewardsPanel, AssetReference.To(GameRewardsLayout.GameRewardsPanel)),
        new(PanelName.ConversionPanel, AssetReference.To(ConversionLayout.ConversionPanel)),
        new(PanelName.MiniRewardsPanel, AssetReference.To(MiniRewardsLayout.MiniRewardsPanel), UnloadAfterClose: true),
        new(PanelName.CoinsX2Panel, AssetReference.To(CoinsX2Layout.CoinsX2Panel)),
        new(PanelName.WeaponRoulette, AssetReference.To(RouletteLayout.WeaponRoulettePanel)),
        new(PanelName.RoadMap, AssetReference.To(RoadmapLayout.RoadmapPanel)),
        new(PanelName.PausePanel, AssetReference.To(PauseLayout.PausePanel)),
        new(PanelName.SettingsPanel, AssetReference.To(SettingsLayout.SettingsPanel)),
        new(PanelName.BadConnectionPanel, AssetReference.To(BadConnectionLayout.BadConnectionPanel), UnloadAfterClose: true),
        new(PanelName.AppUpdatePanel, AssetReference.To(AppUpdateLayout.AppUpdatePanel), UnloadAfterClose: true));
}
