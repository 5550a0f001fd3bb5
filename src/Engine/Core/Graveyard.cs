namespace Engine;

/// <summary>Things that go at the end of a frame, now or after some seconds of game time.</summary>
internal sealed class Graveyard(Clock clock)
{
    private readonly List<(Mortal Thing, double Time)> _doomed = [];

    public void Add(Mortal thing, float after) => _doomed.Add((thing, clock.ExactTime + after));

    public void Bury()
    {
        for (var i = 0; i < _doomed.Count; i++)
        {
            var (thing, time) = _doomed[i];
            if (time > clock.ExactTime + Clock.Rounding)
                continue;
            _doomed.RemoveAt(i--);
            thing.Bury();
        }
    }
}
