using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Battle;

/// <summary>The banner that warns of the level's boss. Its clip brings it and takes it away, and taps pass through it.</summary>
public sealed class BossComingPanel : BaseWindow
{
    public const string Clip = "boss coming";

    public required ClipPlayer Anim { get; init; }

    public required Image Face { get; init; }

    public override void Show(Action? callback = null)
    {
        Anim.Play(Clip);
        World.Events.Add(Node.Name, "shown");
        callback?.Invoke();
    }
}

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
