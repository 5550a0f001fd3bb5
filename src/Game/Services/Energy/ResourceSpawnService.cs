using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services.Ads;

namespace Zorvel.Services.Energy;

/// <summary>The energy of a mode's battles: how much there is, how fast it comes, and what the player has paid for that in the running level.</summary>
public sealed class ResourceSpawnService(
    GameMode gameMode, World world, IBattleProgress battleProgress, IBossProgress bossProgress, IEnergyService energyService,
    IConfigService configService, NoAdsPremiumService noAdsPremiumService) : IDisposable
{
    private const int LeastReward = 10;
    private const float PremiumRewardPower = 0.923f;

    private CancellationTokenSource? _production;

    /// <summary>Before the count changes.</summary>
    public event Action<int>? OnAddEnergy;

    public event Action? OnResourceLevelUpdated;

    public NotifiedProperty<int> ResourceCount { get; } = new();

    /// <summary>The way to the next unit, from 0 to 1.</summary>
    public NotifiedProperty<float> NextResourceProgress { get; } = new();

    public float ResourceRefillSpeedPerSecond => energyService.GetEnergyPerSec(ResourceRefillLevel);

    /// <summary>What a video brings; less for those who need not watch it.</summary>
    public int ResourceRewardCount
    {
        get
        {
            var reward = ResourceRefillSpeedPerSecond * configService.EnergyConfig.EnergyResourceRewardButton;
            return Math.Max((int)(noAdsPremiumService.IsActive() ? MathF.Pow(reward, PremiumRewardPower) : reward), LeastReward);
        }
    }

    /// <summary>Saved, and each mode has its own.</summary>
    public int ResourceRefillLevel
    {
        get => gameMode.Choose(battleProgress.Model.ResourceSpawnSpeedLevel, bossProgress.Model.ResourceSpawnSpeedLevel);
        set
        {
            if (gameMode == GameMode.Boss)
            {
                bossProgress.Model.ResourceSpawnSpeedLevel = value;
                bossProgress.SaveData(true);
            }
            else
            {
                battleProgress.Model.ResourceSpawnSpeedLevel = value;
                battleProgress.SaveData(true);
            }
            OnResourceLevelUpdated?.Invoke();
        }
    }

    /// <summary>In coins, since the level began.</summary>
    public long MoneySpendForUpgrade { get; private set; }

    public void StartProduceResource()
    {
        StopProduceResource();
        _production = new CancellationTokenSource();
        world.Waits.EachFrame(Produce, _production.Token);
    }

    public void StopProduceResource()
    {
        _production.CancelAndDisposeSafe();
        _production = null;
    }

    public bool HasResourceForSpawn(int price) => ResourceCount >= price;

    /// <summary>Nothing, if there is not so much.</summary>
    public void SpendResource(int spendAmount)
    {
        if (HasResourceForSpawn(spendAmount))
            ResourceCount.Value -= spendAmount;
    }

    public void AddResource(int amount)
    {
        OnAddEnergy?.Invoke(amount);
        ResourceCount.Value += amount;
    }

    /// <summary>Each attempt begins without energy.</summary>
    public void ResetProgress()
    {
        NextResourceProgress.Value = 0;
        ResourceCount.Value = 0;
    }

    public void UpgradeSpeed() => ResourceRefillLevel++;

    public void AddCost(long money) => MoneySpendForUpgrade += money;

    /// <summary>Another level begins.</summary>
    public void ResetLevel()
    {
        ResourceRefillLevel = 1;
        MoneySpendForUpgrade = 0;
    }

    public void Dispose() => StopProduceResource();

    /// <summary>A frame brings one unit at most; what is above it is lost.</summary>
    private void Produce()
    {
        NextResourceProgress.Value += ResourceRefillSpeedPerSecond * world.Clock.Delta;
        if (NextResourceProgress <= 1f)
            return;
        AddResource(1);
        NextResourceProgress.Value = 0;
    }
}
