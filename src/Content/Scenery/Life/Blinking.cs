using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Shuts a pair of eyes for a moment now and then, and sometimes for long.</summary>
public sealed class Blinking : Component, IUpdate
{
    private float _next;
    private bool _isShut;

    public void Update()
    {
        if (World.Clock.Time < _next)
            return;
        _isShut = !_isShut;
        _next = World.Clock.Time + (_isShut ? Pause() : World.LooksRandom.Range(1.4f, 4));
        Node.LocalScale = new Vector2(1, _isShut ? 0 : 1);
    }

    private float Pause() => World.LooksRandom.Chance(0.3f) ? World.LooksRandom.Range(1, 3) : 0.12f;
}
