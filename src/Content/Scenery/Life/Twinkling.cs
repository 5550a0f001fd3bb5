namespace Zorvel.Content.Scenery;

/// <summary>Lets the lights of its node grow weaker and stronger.</summary>
public sealed class Twinkling(float seconds, float phase) : Component, IUpdate
{
    private List<SpriteView> _lights = [];

    public void Update()
    {
        var strength = 0.7f + 0.3f * MathF.Sin((World.Clock.Time / seconds + phase) * MathF.Tau);
        foreach (var light in _lights)
            light.Alpha = strength;
    }

    protected override void OnStart() => _lights = Node.GetAllInChildren<SpriteView>();
}
