using Zorvel.Content.Ui;
using Zorvel.Services;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

/// <summary>The switches for sound and music, in the settings and in the pause.</summary>
internal static class SoundSwitches
{
    public static RectNode Build(Kit kit)
    {
        var sound = kit.SwitchRow("Sound", "sound", Localization.Settings.SOUND, out var soundButton, out var soundSwitch);
        var music = kit.SwitchRow("Music", "music", Localization.Settings.MUSIC, out var musicButton, out var musicSwitch);
        return new RectNode("Switches")
        {
            new SoundSettingsGroup { SoundButton = soundButton, SoundSwitch = soundSwitch, MusicButton = musicButton, MusicSwitch = musicSwitch },
            sound.Pinned(Anchor.Top), music.Pinned(Anchor.Top, 0, -132),
        }.Sized(720, 260);
    }
}
