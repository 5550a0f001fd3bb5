using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui.Battle;

/// <summary>What the player sees and touches during a battle.</summary>
public sealed class ZorvelGamePanel : BaseWindow
{
    /// <summary>The bar with counters and progress.</summary>
    public required BaseWindow TopGroup { get; init; }

    public required PlayerAttackInputArea PlayerAttackInputArea { get; init; }

    public required LevelProgressBase LevelProgressBaseUI { get; init; }

    public required NewStageUI NewStageTitle { get; init; }

    public required BoostersPanelUI BoostersPanel { get; init; }

    public required BubblesUI Bubbles { get; init; }

    public required Node DailyQuestParent { get; init; }

    public required GameBoostButton GameBoostButton { get; init; }

    public required GameBoostEffectView GameBoostEffect { get; init; }

    public required GetResourceRewardButton GetResourceRewardButton { get; init; }

    public override void Show(Action? callback = null)
    {
        GetResourceRewardButton.RefreshGetCount();
        GetResourceRewardButton.Show();
        base.Show(callback);
    }

    /// <summary>Puts up the boosters of the tower as it stands, and of its hero, in place of the last ones.</summary>
    public void SetupBoosters(Tower tower)
    {
        BoostersPanel.ResetButtons();
        BoostersPanel.AddBooster(tower.Player.PlayerWeapon.BoosterType);
        foreach (var block in tower.Blocks.List)
        {
            if (block.CurrentWeapon is { } weapon)
                BoostersPanel.AddBooster(weapon.BoosterType);
        }
        BoostersPanel.Subscribe();
        BoostersPanel.Show();
    }

    /// <summary>Lets the bar over the battle show the way through the level that was built.</summary>
    public void InitializeProgress() => LevelProgressBaseUI.Initialize();

    /// <summary>Shows or hides the bar with counters and progress.</summary>
    public void TopUIVisible(bool isVisible)
    {
        if (isVisible)
            TopGroup.Show();
        else
            TopGroup.Hide();
    }
}
