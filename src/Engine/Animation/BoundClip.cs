namespace Engine;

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
