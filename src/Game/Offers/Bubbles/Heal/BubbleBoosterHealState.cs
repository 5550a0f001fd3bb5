using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Audio;

namespace Zorvel.Offers.Bubbles;

/// <summary>Heals and shields the whole tower, and brings back the block that it lost last.</summary>
public sealed class BubbleBoosterHealState(
    World world, IAudioService audioService, IBlocksFactory blocksFactory, IBoosterService boosterService, IConfigService configService,
    IZorvelRuntimeService runtimeService) : BubbleBoosterState
{
    public override Task Enter()
    {
        world.Events.Add("HealBubble", "healed");
        audioService.PlaySound(SoundType.BubbleBoosterHeal);
        var tower = runtimeService.Level.Tower;
        tower.Blocks.List.ForEach(HealAndImmune);
        HealAndImmune(tower.Player);
        RespawnBlock(tower);
        Bubble.StopMachine();
        return Task.CompletedTask;
    }

    private void HealAndImmune(Healthable healthable)
    {
        var (config, health) = (configService.BubbleBoosterConfig, healthable.HealthComponent);

        // A block that is just breaking still stands in the tower.
        if (!health.IsAlive)
            return;
        health.Heal(health.CurrentFullHealth * config.BoosterHeal_Percent / 100);
        healthable.HealthView.Heal(health.Health, health.CurrentFullHealth);
        healthable.Node.Need<InvulnerabilityHandler>().StartInvulnerability(config.BoosterHeal_InvulnerabilityTime);
    }

    private void RespawnBlock(Tower tower)
    {
        if (tower.Blocks.DestroyedBlocksData is not [.., var lost])
            return;
        tower.Blocks.DestroyedBlocksData.Remove(lost);
        var block = blocksFactory.ReviveBlock(tower, lost);
        block.PlayAddBlockAnimation();
        block.CurrentWeapon?.OnGameStarted();
        block.CurrentWeapon?.StartAttackFlow();
        boosterService.UpdateBoostersAvailability();
    }
}
