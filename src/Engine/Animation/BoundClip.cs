namespace Engine;

/// <summary>A clip whose tracks have found the objects of one puppet.</summary>
internal sealed class BoundClip(Clip clip, (Track Track, Channel Channel, int FirstThing)[] tracks)
{
    private readonly HashSet<Channel> _channels = [.. tracks.Select(track => track.Channel)];

    public Clip Clip => clip;

    public (Track Track, Channel Channel, int FirstThing)[] Tracks => tracks;

    public bool Changes(Channel channel) => _channels.Contains(channel);
}
