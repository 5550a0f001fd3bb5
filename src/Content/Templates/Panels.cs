using Zorvel.Framework.Panels;
using static Zorvel.Framework.Panels.PanelLayer;

namespace Zorvel.Content.Templates;

/// <summary>The windows of the game, by the names under which they are opened, from the lowest to the highest.</summary>
public static class Panels
{
    public static PanelsStaticData All() => new(
        OfMode(PanelName.Toolbar, HomeLayout.ZorvelPreLevelPanel, PanelLayer.Screen),
        OfMode(PanelName.ZorvelGamePanel, BattleLayout.ZorvelGamePanel, PanelLayer.Screen),

        OfMode(PanelName.BossPreLevelPanel, BossLayout.ZorvelBossPreLevelPanel, PanelLayer.Screen),
        OfMode(PanelName.BossGamePanel, BossLayout.ZorvelBossGamePanel, PanelLayer.Screen),
        OfMode(PanelName.DailyQuest, DailyQuestLayout.DailyQuest, OverScreen),
        OfMode(PanelName.BossComingPanel, BossComingLayout.BossComingPanel, OverScreen),
        OfMode(PanelName.CheckpointButton, CheckpointLayout.CheckpointButton, OverScreen),
        OfMode(PanelName.CheckpointCurtain, CheckpointLayout.CheckpointCurtain, OverScreen),
        OfMode(PanelName.MiniRewardsPanel, MiniRewardsLayout.MiniRewardsPanel, OverScreen) with { UnloadAfterClose = true },
        OfMode(PanelName.VictoryPanel, VictoryLayout.VictoryPanel, OverScreen),

        OfMode(PanelName.CoinsFlightPanel, CoinsFlightLayout.CoinsFlightPanel, Flights),

        OfMode(PanelName.DefeatPanel, DefeatLayout.DefeatPanel, Popup),
        OfMode(PanelName.RoadMap, RoadmapLayout.RoadmapPanel, Popup),
        OfMode(PanelName.EvoPackOfferPanel, EvoPackLayout.EvoPackOfferPanel, Popup),
        OfMode(PanelName.WeaponRoulette, RouletteLayout.WeaponRoulettePanel, Popup),
        OfMode(PanelName.ChooseBuffPanel, ChooseBuffLayout.ChooseBuffPanel, Popup),
        OfMode(PanelName.CoinsX2Panel, CoinsX2Layout.CoinsX2Panel, Popup),
        OfMode(PanelName.GameBoostOfferPanel, GameBoostLayout.GameBoostOfferPanel, Popup),
        OfMode(PanelName.FuelOffersKitPanel, FuelOfferLayout.FuelOffersKitPanel, Popup),
        OfMode(PanelName.SettingsPanel, SettingsLayout.SettingsPanel, Popup),
        OfMode(PanelName.PausePanel, PauseLayout.PausePanel, Popup),

        OfMode(PanelName.StarterPackOfferPanel, StarterPackLayout.StarterPackOfferPanel, Popup) with { UnloadAfterClose = true },
        OfMode(PanelName.NoAdsTicketsOfferPanel, TicketsOfferLayout.NoAdsTicketsOfferPanel, OverPopup) with { UnloadAfterClose = true },
        OfMode(PanelName.TicketsOfferPanel, TicketsOfferLayout.TicketsOfferPanel, OverPopup) with { UnloadAfterClose = true },

        OfMode(PanelName.MailPanel, MailLayout.MailPanel, OverPopup),

        OfMode(PanelName.GameRewardsPanel, GameRewardsLayout.GameRewardsPanel, Rewards),
        OfMode(PanelName.ConversionPanel, ConversionLayout.ConversionPanel, Rewards),
        OfMode(PanelName.ExperiencePanel, ExperienceLayout.ExperiencePanel, Rewards),

        OfMode(PanelName.Tutorial, LessonLayout.TutorialPanel, PanelLayer.Lesson),
        OfMode(PanelName.NarrativeTutorial, NarratorLayout.NarrativeTutorialPanel, PanelLayer.Lesson),
        OfApplication(PanelName.Story, StoryLayout.StoryPanel, Popup),
        OfApplication(PanelName.FinalCurtain, CurtainLayout.FinalCurtain, Curtain),
        OfApplication(PanelName.RateUsPanel, RateUsLayout.RateUsPanel, Notice) with { UnloadAfterClose = true },

        OfApplication(PanelName.LoadingProcessPanel, LoadingProcessLayout.LoadingProcessPanel, Notice),
        OfApplication(PanelName.BadConnectionPanel, BadConnectionLayout.BadConnectionPanel, Notice) with { UnloadAfterClose = true },
        OfApplication(PanelName.AppUpdatePanel, AppUpdateLayout.AppUpdatePanel, Notice) with { UnloadAfterClose = true });

    private static PanelData OfMode(PanelName name, Func<World, Node> template, PanelLayer layer) =>
        new(name, AssetReference.To(template), layer, PanelLifetime.Mode);

    private static PanelData OfApplication(PanelName name, Func<World, Node> template, PanelLayer layer) =>
        new(name, AssetReference.To(template), layer, PanelLifetime.Application);
}
