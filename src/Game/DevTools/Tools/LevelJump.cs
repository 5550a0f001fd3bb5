using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Backpack;
using Zorvel.Meta.Events;
using Zorvel.Meta.Profile;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Levels;
using Zorvel.Shop.Portals;

namespace Zorvel.DevTools;

/// <summary>Goes to another level of the running mode, with all that the skipped ones would have paid.</summary>
public sealed class LevelJump(IGameModesService modes, RunningLevel runningLevel, GeneralProgressService progress, IHeroProgress heroProgress)
{
    /// <summary>Gems that each skipped level adds.</summary>
    public int HardIncome { get; set; }

    /// <summary>Gems that each skipped level spends at the portal.</summary>
    public int HardSpend { get; set; }

    public int ShownLevel => modes.RunningMachine() is ZorvelBossStateMachine ? progress.BossLevelShowNumber : progress.LevelShowNumber;

    public void To(int level)
    {
        if (level < 1 || runningLevel.Machine is not { } machine)
            return;
        if (machine is ZorvelBossStateMachine)
            OnChangeBossGameLevel(machine, level);
        else
            OnChangeGameLevel(machine, level);
    }

    private void OnChangeGameLevel(ModeStateMachine mode, int level)
    {
        var (won, start, end) = (level - progress.LevelShowNumber, progress.LevelGlobalIndex, level - 1);
        var stageRewards = mode.Resolve<StageRewardsService>();
        var rewards = stageRewards.GetRewards(start, end);
        mode.Resolve<IBossModeService>().ForceUnlockPage();
        progress.BossLevelIndex = end;
        Pay(mode, stageRewards.GetBossRewards(start, end), start, end);
        MoveCounters(mode, level);
        if (HardIncome != 0)
            rewards?.CurrencyRewards.AddRange(Enumerable.Range(start, end - start).Select(_ => new CurrencyReward { CurrencyType = CurrencyType.HardCurrency, Count = HardIncome }));
        Pay(mode, rewards, start, end);
        stageRewards.Reset();
        for (var i = 0; i < won; i++)
            mode.Resolve<LevelCompleteService>().OnLevelCompletedInvoke();
        mode.Resolve<RestartService>().Restart(mode);
        RollPortal(mode, end - start);
    }

    private void MoveCounters(ModeStateMachine mode, int level)
    {
        progress.LevelShowNumber = level;
        progress.LevelIndex = level - 1;
        progress.PlayerDeathCount = 0;
        heroProgress.BackpackGoldCount = mode.Resolve<BackpackService>().GetCapacity(next: false);
        if (progress.LevelGlobalIndex > 0)
            mode.Resolve<IWeaponLevelKitService>().SetNewWeaponKit(level - 2);
    }

    private void RollPortal(ModeStateMachine mode, int levels)
    {
        var portal = mode.Resolve<PortalService>();
        var price = portal.GetTargetLootBoxData(PortalType.Items, LootBoxSizeType.Small)?.PriceData.Price ?? 0;
        for (var rolls = price == 0 || HardSpend <= 0 ? 0 : (long)(HardSpend / price) * levels; rolls > 0; rolls--)
        {
            if (portal.PurchaseLootBox(PortalType.Items, LootBoxSizeType.Small)?.Reward is not ItemRewardShop items)
                return;
            mode.Resolve<LootBoxService>().RollStuff(items.Count, () => mode.Resolve<ProfileService>().AddExp(PlaceType.Portal, 0));
        }
    }

    private void OnChangeBossGameLevel(ModeStateMachine mode, int level)
    {
        var start = progress.BossLevelGlobalIndex;
        progress.BossLevelIndex = level - 1;
        Pay(mode, mode.Resolve<IZorvelBossRewardsService>().GetBossReward(start, level - 1), start, level - 1);
        mode.Resolve<RestartService>().Restart(mode);
    }

    private static void Pay(ModeStateMachine mode, RewardData? rewards, int start, int end)
    {
        if (rewards == null)
            return;
        mode.Resolve<GlobalRewardsService>().ApplyReward(rewards);
        rewards.LogRewards(start, end);
    }
}
