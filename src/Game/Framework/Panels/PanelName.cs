/*
 * Ties each panel in code to its template. PanelStorage compares the value with the number that
 * IndexGenerator makes from the name of the template's node, and throws if they differ. Renaming a
 * template therefore needs a new value here, while the name of the member plays no part in that
 * check. Negative values are ordinary, because the hash is a 32-bit integer that wraps around. No
 * member is 0, the number of an empty name, so a PanelName left at its default matches no panel.
 */
namespace Zorvel.Framework.Panels;

/// <summary>The panels of the game. A value is the hash of the name of the panel's template, see <see cref="IndexGenerator"/>.</summary>
public enum PanelName
{
    /// <summary>ZorvelPreLevelPanel</summary>
    Toolbar = -1912736026,
    CoinsFlightPanel = 547593149,
    BadConnectionPanel = 264634503,
    RateUsPanel = -1324341234,
    /// <summary>TutorialPanel</summary>
    Tutorial = 592717711,
    CoinsX2Panel = -577226431,
    ZorvelGamePanel = -1198446334,
    FinalCurtain = -301100122,
    /// <summary>ZorvelBossPreLevelPanel</summary>
    BossPreLevelPanel = 1204702038,
    /// <summary>ZorvelBossGamePanel</summary>
    BossGamePanel = -2088376898,
    GameRewardsPanel = 533844407,
    /// <summary>RoadmapPanel</summary>
    RoadMap = -419482772,
    ConversionPanel = -942007757,
    /// <summary>StoryPanel</summary>
    Story = -2011200642,
    ChooseBuffPanel = -1151597907,
    DailyQuest = -1917413619,
    /// <summary>WeaponRoulettePanel</summary>
    WeaponRoulette = -1635311177,
    SettingsPanel = 644294158,
    StarterPackOfferPanel = -974336234,
    MailPanel = 1676237292,
    LoadingProcessPanel = -1729762738,
    GameBoostOfferPanel = -1892619675,
    EvoPackOfferPanel = -1984384314,
    PausePanel = -2018344463,
    ExperiencePanel = -1098633783,
    CheckpointButton = 1098255767,
    CheckpointCurtain = -1455082606,
    MiniRewardsPanel = 535679491,
    AppUpdatePanel = 1812193088,
    NoAdsTicketsOfferPanel = -2043082785,
    TicketsOfferPanel = -1887058089,
    TicketsSpendPanel = -1904226471,
    FuelOffersKitPanel = 82742643,
    /// <summary>NarrativeTutorialPanel</summary>
    NarrativeTutorial = -1669913151,
    BossComingPanel = -1075771542,
    VictoryPanel = -312128558,
    DefeatPanel = -1312414520,
}
