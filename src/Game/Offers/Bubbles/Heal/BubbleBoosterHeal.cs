using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Offers.Bubbles;

/// <summary>Comes when the tower has lost a block and the rest of it is badly hurt.</summary>
public sealed class BubbleBoosterHeal(Container container, IZorvelRuntimeService runtimeService) : BubbleBooster(container)
{
    private const int PlayerHealthPercent = 30;
    private const int TowerBlockHealthPercentSingle = 30;
    private const int TowerBlockHealthPercentDouble = 50;
    private const int TowerBlockHealthPercentTriple = 70;

    public override bool CanActivate() =>
        runtimeService.Level.Tower.Blocks is { DestroyedBlocksData.Count: > 0 } blocks && (PlayerHealthLowEnough() || TowerBlocksHealthLowEnough(blocks.List));

    public override BubbleBoosterStateMachine Activate(CancellationToken attempt) => Start<BubbleBoosterHealShowUIState, BubbleBoosterHealState>(attempt);

    private bool PlayerHealthLowEnough() => runtimeService.Level.Player.HealthComponent.HealthPercent <= PlayerHealthPercent;

    /// <summary>Each block counts in one band only.</summary>
    private static bool TowerBlocksHealthLowEnough(List<Block> blocks)
    {
        var (middle, high) = (0, 0);
        foreach (var block in blocks)
        {
            switch (block.HealthComponent.HealthPercent)
            {
                case <= TowerBlockHealthPercentSingle: return true;
                case <= TowerBlockHealthPercentDouble: middle++; break;
                case <= TowerBlockHealthPercentTriple: high++; break;
            }
        }
        return middle >= 2 || high >= 3;
    }
}
