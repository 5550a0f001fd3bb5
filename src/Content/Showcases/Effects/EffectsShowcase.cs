/*
 * Shows blasts, fire and trails in motion without a battle. Build sets up the camera and four
 * effects; a Repeater sets off the explosion again and again, while Circlers lead the rocket and
 * the pellet round so that their trails can be seen.
 */
using Zorvel.Content.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>A rocket with its trail of smoke, an explosion every second, a fire, and a pellet that draws a line.</summary>
public sealed class EffectsShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [.. Blasts.Drawings, "effects/rocket-shot", "effects/pellet"];

    public override IEnumerable<Node> Build(World world)
    {
        var drawings = world.Drawings;
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#8FD9F5") } };
        var explosion = Blasts.Explosion(drawings).At(1.5f, 3);
        explosion.Add(new Repeater());
        yield return explosion;
        yield return Blasts.Fire(drawings).At(-3, -2.5f);
        yield return new Node("Rocket")
        {
            new SpriteView { Sprite = drawings["effects/rocket-shot"].Whole, Order = 10 },
            new Circler(2.6f, -90),
            Blasts.SmokeTrail(drawings).At(-1.1f, 0.3f),
        };
        yield return new Node("Pellet")
        {
            new TrailView
            {
                Sprite = drawings["effects/spark-1"].Whole, Width = 0.5f, Life = 0.4f,
                ColorAlong = new Gradient { { 0, "#FFE27A" }, { 1, "#F2551F00" } },
            },
            new Circler(4, 200),
        };
    }

    private sealed class Repeater : Component, IUpdate
    {
        private float _wait;

        public void Update()
        {
            _wait -= World.Clock.Delta;
            if (_wait > 0)
                return;
            _wait = 1;
            // Needs a particle system on the same node, as the explosion has.
            Get<ParticleSystem>()!.Play();
        }
    }

    private sealed class Circler(float radius, float speed) : Component, IUpdate
    {
        public void Update()
        {
            // Taken from the clock and not added up, so there is no state to keep. Speed is in
            // degrees a second: 200 makes a round in 1.8 seconds, and -90 makes one in 4 the other
            // way.
            var angle = World.Clock.Time * speed;
            Node.LocalPosition = Angles.Direction(angle) * radius;
            // Turned a quarter from the radius towards the side it moves to, so that it looks
            // ahead in both directions.
            Node.LocalRotation = angle + MathF.CopySign(90, speed);
        }
    }
}
