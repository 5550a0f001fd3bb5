using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Battle;

/// <inheritdoc/>
public sealed class BossComingPanelController(Container container, IPanelService panelService, IAudioService audioService)
    : IBossComingPanelController
{
    public async Task Show()
    {
        audioService.PlaySound(UISoundType.BossComingPanel, mixerType: MixerType.SFX);
        audioService.PlayThemeMusic(MusicSoundType.BossPreFightInLevel, isLocalAsset: true);
        (await panelService.GetPanel<BossComingPanel>(PanelName.BossComingPanel, container)).Show();
    }
}
