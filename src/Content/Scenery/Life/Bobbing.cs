namespace Zorvel.Content.Scenery;

/// <summary>Lets a thing rise and sink about its place.</summary>
/// <param name="height">How far to each side.</param>
/// <param name="seconds">The time of a whole wave.</param>
/// <param name="phase">Where in the wave it begins, from 0 to 1.</param>
public sealed class Bobbing(float height, float seconds, float phase) : Component, IUpdate
{
    private float _rest;

    public void Update() =>
        Node.LocalPosition = Node.LocalPosition with { Y = _rest + height * MathF.Sin((World.Clock.Time / seconds + phase) * MathF.Tau) };

    protected override void OnCreate() => _rest = Node.LocalPosition.Y;
}
