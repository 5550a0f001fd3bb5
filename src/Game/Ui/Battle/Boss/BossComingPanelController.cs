using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Battle;

/// <summary>Announces the boss of a classic level with a sound, a theme and a banner.</summary>
public sealed class BossComingPanelController(Container container, IPanelService panelService, IAudioService audioService)
{
    /// <summary>Ends when the banner begins.</summary>
    public async Task Show(Sprite face)
    {
        audioService.PlaySound(UISoundType.BossComingPanel, mixerType: MixerType.SFX);
        audioService.PlayThemeMusic(MusicSoundType.BossPreFightInLevel, isLocalAsset: true);
        var panel = await panelService.GetPanel<BossComingPanel>(PanelName.BossComingPanel, container);
        panel.Face.Sprite = face;
        panel.Show();
    }
}
