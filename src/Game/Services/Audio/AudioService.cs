namespace Zorvel.Services.Audio;

/// <inheritdoc cref="IAudioService"/>
public sealed class AudioService(World world) : IAudioService, IAudioServiceUtility
{
    private const string LowpassName = "MainGroupLowpass";
    private const string WeaponsVolumeName = "Weapons";
    private const float DullCutoff = 2000;
    private const float OpenCutoff = 22000;
    private const float FilterSeconds = 0.4f;

    private readonly List<SoundController> _activeSounds = [];

    public IAliveMobsLoopAudioController AliveMobsLoopAudioController => field ??= new AliveMobsLoopAudioController(this);

    public void Initialize()
    {
    }

    public void PlaySound(Enum sound, float delay, bool loop, MixerType mixerType, float? volume)
    {
        var name = sound.ToString();
        _activeSounds.RemoveAll(static active => active.IsOver);
        // One endless sound of a name is enough, however many things ask for it.
        if (loop && _activeSounds.Exists(active => active.Loop && active.Sound == name))
            return;
        Play(name, loop, mixerType, volume ?? 1, delay);
    }

    public void PopupFilterSounds() => Filter(DullCutoff, MixerGroup.Silent);

    public void PopupDisableFilter() => Filter(OpenCutoff, 0);

    public void TryStopSound(Enum sound)
    {
        var name = sound.ToString();
        foreach (var active in _activeSounds)
        {
            if (active.Sound == name)
                active.Stop();
        }
    }

    public ISoundController RentLoopSoundController(Enum sound, MixerType mixerType) =>
        Play(sound.ToString(), loop: true, mixerType, volume: 0, delay: 0);

    private void Filter(float cutoff, float weaponsVolume)
    {
        var mixer = world.Audio.Mixer;
        world.Tweens.Kill(LowpassName);
        world.Tweens.To(mixer, static m => m[LowpassName], static (m, value) => m[LowpassName] = value, cutoff, FilterSeconds)
            .InRealTime().Named(LowpassName);
        mixer[WeaponsVolumeName] = weaponsVolume;
    }

    private SoundController Play(string name, bool loop, MixerType mixerType, float volume, float delay)
    {
        var controller = new SoundController(name, loop, volume);
        _activeSounds.Add(controller);
        controller.Play(world, GroupOf(mixerType), delay).Forget();
        return controller;
    }

    private MixerGroup? GroupOf(MixerType mixerType) =>
        world.Audio.Mixer.Groups.FirstOrDefault(group => group.Path.EndsWith($"/{mixerType}", StringComparison.Ordinal));
}
