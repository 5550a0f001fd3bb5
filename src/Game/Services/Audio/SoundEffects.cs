using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>The sounds that come and go: which of them are let in, and when each has ended.</summary>
internal sealed class SoundEffects(World world)
{
    private readonly List<SoundController> _active = [];
    private readonly Dictionary<SoundData, (float Time, int Take)> _climbs = [];
    private readonly Dictionary<MixerType, MixerGroup> _groups = Enum.GetValues<MixerType>().ToDictionary(
        static type => type, type => world.Audio.Mixer.Group(type == MixerType.Overlap ? "Master/Overlap" : $"Master/MainGroup/{type}"));

    public MixerGroup GroupOf(MixerType type) => _groups[type];

    /// <summary>Leaves the sound out if enough of its kind are playing.</summary>
    public void TryPlay(SoundData sound, float delay, bool loop, MixerType? mixerType, float? volume, Node? place)
    {
        if (sound.Extra.LimitCount && Count(sound) >= sound.Extra.MaxCount)
            return;
        if (sound.Extra.MuteSame)
            Mute(sound);
        sound.Volume = volume ?? sound.Volume;
        _active.Add(Play(sound, mixerType ?? sound.Mixer, delay, loop, place));
    }

    /// <summary>Plays it whatever else is playing, and counts it nowhere.</summary>
    public SoundController Play(SoundData sound, MixerType mixerType, float delay = 0, bool loop = false, Node? place = null) =>
        new(world, sound, _groups[mixerType], delay > 0 ? delay : sound.Extra.Delay, loop, NextTake(sound), place);

    public IEnumerable<SoundController> PlaysOf(SoundData? sound) => _active.Where(play => play.Sound == sound && !play.IsOver);

    public void Update()
    {
        _active.RemoveAll(static play => play.IsOver);
        foreach (var play in _active)
            play.Follow();
    }

    /// <summary>A crowd asks for this thousands of times a second.</summary>
    private int Count(SoundData sound)
    {
        var count = 0;
        foreach (var play in _active)
        {
            if (play.Sound == sound && !play.IsOver)
                count++;
        }
        return count;
    }

    private void Mute(SoundData sound)
    {
        foreach (var play in PlaysOf(sound))
            play.Volume = 0;
    }

    private int? NextTake(SoundData sound)
    {
        if (sound.Extra.ClimbTime == 0)
            return null;
        var now = world.Clock.RealTime;
        var isFollowing = _climbs.TryGetValue(sound, out var last) && now - last.Time <= sound.Extra.ClimbTime;
        var take = isFollowing ? last.Take + 1 : 0;
        _climbs[sound] = (now, take);
        return take;
    }
}
