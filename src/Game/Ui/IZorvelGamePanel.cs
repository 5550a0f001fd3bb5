using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Bubbles;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Offers.Boost;
using Zorvel.Ui.Battle;

namespace Zorvel.Ui;

/// <summary>What the player sees and touches during a battle.</summary>
public interface IZorvelGamePanel
{
    IPlayerAttackInputArea PlayerAttackInputArea { get; }

    LevelProgressBase LevelProgressBaseUI { get; }

    NewStageUI NewStageTitle { get; }

    BoostersPanelUI BoostersPanel { get; }

    BubblesUI Bubbles { get; }

    Node DailyQuestParent { get; }

    GameBoostButton GameBoostButton { get; }

    GameBoostEffectView GameBoostEffect { get; }

    GetResourceRewardButton GetResourceRewardButton { get; }

    /// <summary>Puts up the boosters of the hero and of the tower as it stands, in place of the last ones.</summary>
    void SetupBoosters();

    /// <summary>Lets the bar over the battle show the way through the level that was built.</summary>
    void InitializeProgress();

    /// <summary>Shows or hides the bar with counters and progress.</summary>
    void TopUIVisible(bool isVisible);

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Show"/>
    void Show(Action? callback = null);

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Hide"/>
    void Hide(Action? callback = null);
}
