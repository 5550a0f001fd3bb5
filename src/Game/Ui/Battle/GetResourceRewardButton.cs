using System.Globalization;
using Zorvel.Config;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Audio;
using Zorvel.Services.Energy;
using Zorvel.Ui.Buttons;

namespace Zorvel.Ui.Battle;

/// <summary>Gives energy for a watched video. Where it has no time to rest for, it comes once in a battle.</summary>
public sealed class GetResourceRewardButton() : RestingRewardButton(PlayerKeys.GetEnergyResourceRewardTimeout)
{
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly ResourceSpawnService _spawnService = null!;

    public required Label CountText { get; init; }

    public void RefreshGetCount() => CountText.Text = "+" + _spawnService.ResourceRewardCount.ToString(CultureInfo.InvariantCulture);

    protected override void OnRewardReceived()
    {
        _spawnService.AddResource(_spawnService.ResourceRewardCount);
        _audioService.PlaySound(UISoundType.SmallReward);
        InvokeAdsShowed();
        if (_configService.AdsConfig.RewardTimers.GetEnergyTimer is > 0 and var minutes)
            Rest(minutes);
        else
            Hide();
    }
}
