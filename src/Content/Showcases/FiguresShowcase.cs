/*
 * Shows the hero going through his motions by himself. Build makes the figure, and Animate gives
 * it a Fighter and an animator with two layers: the base goes from walk to idle to attack and
 * back, while the head looks around on top of it. The attack clip is given the name of
 * Fighter.Fire, which reports the shot.
 */
using Zorvel.Content.Motions;

namespace Zorvel.Content.Showcases;

/// <summary>The hero walks, stands, looks around and shoots; his shots come from events of his clips.</summary>
public sealed class FiguresShowcase : Showcase
{
    private const string Hero = "tower/hero";

    private static readonly Clip LookAround = Clip.Loop("look around", 2.6f)
        .Turn("head", (0, 0), (0.2f, 14), (0.45f, 14), (0.6f, -10), (0.85f, -10));

    public override IReadOnlyList<string> Drawings => [Hero];

    public override IEnumerable<Node> Build(World world)
    {
        var hero = world.Drawings[Hero];

        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };
        yield return Animate(
            Figure.Build(hero, "feet").Scaled(2),
            HeroMotions.Walk, HeroMotions.Idle, HeroMotions.Shoot(nameof(Fighter.Fire)));
    }

    private static Node Animate(Node figure, Clip walk, Clip idle, Clip attack)
    {
        figure.Add(new Fighter());
        figure.Add(new Animator
        {
            Controller = new AnimationController
            {
                new AnimationLayer("base")
                {
                    // Each state has a single way out, so the ring goes on with no parameter set
                    // from outside.
                    new AnimationState("walk", walk).To("idle", 0.2f, When.Past(3)),
                    new AnimationState("idle", idle).To("attack", 0.1f, When.Past(1)),
                    new AnimationState("attack", attack).To("walk", 0.2f, When.Over),
                },
                new AnimationLayer("head", weight: 0.7f) { new AnimationState("look around", LookAround) },
            },
        });
        return figure;
    }

    private sealed class Fighter : Component
    {
        /// <summary>
        /// Nothing here calls it directly; the shoot clip knows it by name, so it has to stay on
        /// the animated figure.
        /// </summary>
        public void Fire() => World.Events.Add(Node.Name, "fired");
    }
}
