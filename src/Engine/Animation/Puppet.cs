using System.Numerics;

namespace Engine;

/// <summary>The animated values of one object tree.</summary>
/// <param name="room">How many there will probably be.</param>
internal sealed class Puppet(Node root, int room = 0)
{
    private readonly Dictionary<(Node, Aspect), Channel> _known = new(room);
    private readonly Dictionary<Clip, BoundClip> _clips = [];
    private readonly List<Channel> _channels = [];

    public BoundClip Bind(Clip clip)
    {
        if (!_clips.TryGetValue(clip, out var bound))
            _clips[clip] = bound = new BoundClip(clip, FindTracks(clip));
        return bound;
    }

    public void Mix(BoundClip clip, float part, float weight)
    {
        foreach (var (track, channel, firstThing) in clip.Tracks)
            channel.Mix(track.At(part) + new Vector4(firstThing), weight);
    }

    /// <summary>
    /// Mixes a clip that gives way to another one, which is mixed next: where both change a value, the first must
    /// hold the place that the second will take from it.
    /// </summary>
    public void MixFading(BoundClip clip, float part, float weight, BoundClip? next, float fade)
    {
        var alone = weight * (1 - fade);
        var together = alone / (1 - weight * fade);
        foreach (var (track, channel, firstThing) in clip.Tracks)
        {
            var isShared = next != null && next.Changes(channel);
            channel.Mix(track.At(part) + new Vector4(firstThing), isShared ? together : alone);
        }
    }

    public void Show(bool returnToRest)
    {
        foreach (var channel in _channels)
            channel.Show(returnToRest);
    }

    private (Track, Channel, int)[] FindTracks(Clip clip)
    {
        var (found, count) = (new (Track, Channel, int)[clip.Tracks.Length], 0);
        foreach (var track in clip.Tracks)
        {
            var node = track.Path == "" ? root : root.Find(track.Path);
            if (node != null && Find(node, track.Aspect) is { } channel)
                found[count++] = (track, channel, channel.Learn(track.Aspect));
        }
        Array.Resize(ref found, count);
        return found;
    }

    private Channel? Find(Node node, Aspect aspect)
    {
        if (_known.TryGetValue((node, aspect), out var known))
            return known;
        if (aspect.Open(node) is not { } channel)
            return null;
        _known.Add((node, aspect), channel);
        _channels.Add(channel);
        return channel;
    }
}

/// <summary>A clip whose tracks have found the objects of one puppet.</summary>
internal sealed class BoundClip(Clip clip, (Track Track, Channel Channel, int FirstThing)[] tracks)
{
    public Clip Clip => clip;

    public (Track Track, Channel Channel, int FirstThing)[] Tracks => tracks;

    /// <summary>Asked only while clips blend; a set would cost every figure more than the search does.</summary>
    public bool Changes(Channel channel)
    {
        foreach (var track in tracks)
        {
            if (track.Channel == channel)
                return true;
        }
        return false;
    }
}
