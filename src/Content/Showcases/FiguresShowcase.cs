using System.Numerics;
using Zorvel.Content.Motions;

namespace Zorvel.Content.Showcases;

/// <summary>A walker that walks, stands and strikes, and the hero who does the same and fires.</summary>
public sealed class FiguresShowcase : Showcase
{
    private const string Hero = "tower/hero";
    private const string Walker = "enemies/walker-plain";

    public override IReadOnlyList<string> Drawings => [Hero, Walker];

    public override IEnumerable<Node> Build(World world)
    {
        var hero = world.Drawings[Hero];
        var walker = world.Drawings[Walker];
        var walkerFeet = new Vector2(walker["torso"].Pivot.X, walker.Number("ground"));
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };

        Clip[] heroClips = [HeroMotions.Walk, HeroMotions.Idle, HeroMotions.Shoot(nameof(Muzzle.Fire))];
        Clip[] walkerClips = [WalkerMotions.Walk, WalkerMotions.Idle, WalkerMotions.Strike(nameof(Muzzle.Fire))];
        for (var i = 0; i < heroClips.Length; i++)
        {
            yield return Play(Figure.Build(hero, "feet"), heroClips[i]).At(-3, 4 - 4 * i).Scaled(1.5f);
            yield return Play(Figure.Build(walker, walkerFeet), walkerClips[i]).At(2.5f, 4 - 4 * i).Scaled(1.5f);
        }
    }

    private static Node Play(Node figure, Clip clip)
    {
        figure.Add(new Muzzle());
        figure.Add(new Animator
        {
            Controller = new AnimationController
            {
                new AnimationLayer("base") { new AnimationState(clip.Name, clip).To("rest", 0.1f, When.Past(clip.IsLoop ? float.MaxValue : 1)), new AnimationState("rest").To(clip.Name, 0, When.Over) },
            },
        });
        return figure;
    }

    /// <summary>Notes in the event log that its figure's clip struck or fired.</summary>
    private sealed class Muzzle : Component
    {
        public void Fire() => World.Events.Add(Node.Name, "fired");
    }
}
