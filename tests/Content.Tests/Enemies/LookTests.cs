using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Templates.Enemies;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Tests.Enemies;

/// <summary>Watches the figures of all worlds move, point by point of their outlines.</summary>
public sealed class LookTests : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly World _world = new(new WorldOptions { Scripted = true, Seed = 7, Content = typeof(Showcase).Assembly, CacheFolder = PlayedGame.Cache });

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData(0.6f, false)]
    [InlineData(0.6f, true)]
    [InlineData(-0.6f, true)]
    public void Feet_keep_their_place_on_the_ground_and_legs_theirs_on_the_body(float speed, bool isAttacking)
    {
        var faults = new List<string>();
        foreach (var figure in Open(look => look.Steps))
        {
            figure.Animator.SetTrigger("changeMovementType");
            figure.Animator.SetLayerWeight("legs", 1);
            figure.Animator.SetFloat("walkSpeed", speed);
            figure.Animator.SetBool("attack", isAttacking);
            figure.Animator.SetFloat("individMultiplier", 0);
            figure.Animator.SetFloat("stunMultiplier", 0);
            Play(figure, 0.6f);
            faults.AddRange(Walk(figure, speed).Select(fault => $"{figure.Look.Name}: {fault}"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void The_fallen_lie_on_the_ground_and_not_in_it()
    {
        var faults = new List<string>();
        foreach (var figure in Open(look => look.Fall != FallWay.Deflate))
        {
            var enemy = new EnemyAnimator();
            figure.Content.Add(enemy);
            enemy.Init(figure.Animator, int.MaxValue - 1, false, true);
            enemy.Death();
            Play(figure, 1.5f);
            var bottom = figure.Rig.WithLoad("torso").Except(figure.Look.Loses.Where(part => part != "head").SelectMany(figure.Rig.WithLoad))
                .Where(part => figure.Joint(part).ActiveSelf).Min(part => Outline(figure, part).Min(point => point.Y));
            if (bottom is > 0.02f or < -0.35f)
                faults.Add($"{figure.Look.Name} ends at the height {bottom}");
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void A_shot_that_was_begun_leaves_once_and_the_next_is_at_hand()
    {
        var figures = Open(look => look.Attack is AttackWay.Throw or AttackWay.Shoot or AttackWay.Drop or AttackWay.Release or AttackWay.Zap);
        var cues = figures.ToDictionary(figure => figure, _ => "");
        foreach (var figure in figures)
        {
            figure.Cues.Aimed += () => cues[figure] += "aim ";
            figure.Cues.Struck += () => cues[figure] += "strike ";
            figure.Cues.Recovered += () => cues[figure] += "recover";
            figure.Animator.SetBool("attack", true);
        }
        _world.Frame();
        figures.ForEach(figure => figure.Animator.SetBool("attack", false));
        for (var frames = 2 * figures.Max(figure => figure.Look.Beat) / Frame; frames > 0; frames--)
            _world.Frame();

        Assert.All(figures, figure => Assert.Equal((figure.Look.Name, "aim strike recover"), (figure.Look.Name, cues[figure])));
        Assert.All(figures.Where(figure => figure.Look.Prop != ""), figure => Assert.True(figure.Joint(figure.Look.Prop).ActiveSelf));
    }

    [Theory]
    [InlineData(1, "pig-torso")]
    [InlineData(2, "pig-mud-torso")]
    public void The_difficulty_of_a_level_chooses_the_colours_of_most(int difficulty, string sprite)
    {
        var pig = Assert.Single(Open(look => look.Name == "farm/pig"));

        var worn = Enumerable.Range(0, 60).Select(_ =>
        {
            pig.Skins.SetRandomSkin(difficulty - 1, -1);
            return pig.Joint("torso").Need<SpriteView>().Sprite!.Name;
        }).CountBy(name => name).OrderByDescending(count => count.Value).ToList();

        Assert.Equal(2, worn.Count);
        Assert.Equal(sprite, worn[0].Key);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_brood_wears_the_usual_colours_if_its_mother_does(int skin)
    {
        var family = Open(look => look.Name is "forest/mother" or "forest/spiderling");
        family.ForEach(figure => figure.Skins.SetRandomSkin(levelIndex: 0, skin));

        Assert.Equal(["mother-torso", "spiderling-torso"], family.Select(figure => figure.Joint("torso").Need<SpriteView>().Sprite!.Name).Order());
    }

    [Fact]
    public void Clowns_mix_their_colours_but_the_suit_goes_by_the_difficulty()
    {
        var clown = Assert.Single(Open(look => look.Name == "circus/clown"));
        var outfits = new HashSet<(Sprite? Legs, Sprite? Hat)>();
        for (var i = 0; i < 40; i++)
        {
            clown.Skins.SetRandomSkin(levelIndex: 1, -1);
            outfits.Add((Worn("leg-front"), Worn("hat")));
            Assert.Equal("clown-pink-torso", Worn("torso")!.Name);
        }

        Assert.Equal(4, outfits.Count);

        Sprite? Worn(string part) => clown.Joint(part).Need<SpriteView>().Sprite;
    }

    [Fact]
    public void A_biter_claws_now_and_then_and_walks_on_from_either()
    {
        var biter = Assert.Single(Open(look => look.Name == "city/plain"));
        biter.Animator.SetFloat("individMultiplier", 1);
        biter.Animator.SetFloat("walkSpeed", 1);
        foreach (var way in new[] { "claw", "attack", "claw" })
        {
            biter.Animator.SetBool("attack", true);
            Play(biter, 0.3f);
            for (var frames = 6 / Frame; frames > 0 && biter.Animator.State != way; frames--)
                _world.Frame();
            Assert.Equal(way, biter.Animator.State);

            biter.Animator.SetBool("attack", false);
            Play(biter, 1);
            Assert.Equal("walk", biter.Animator.State);
        }
    }

    [Fact]
    public void The_first_level_holds_only_looks_of_its_own_world()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");

        var held = EnemyLooks.All(game.World).Select(look => look.Name).Where(look => game.World.Assets.Load<Template>($"EnemyLooks/Of/{look}").IsCompleted).ToList();

        Assert.Contains("city/plain", held);
        Assert.All(held, look => Assert.StartsWith("city/", look));
    }

    /// <summary>Slip is the way of the point that touches the ground, as a part of the figure's own way.</summary>
    private static IEnumerable<string> Walk(EnemyFigure figure, float speed)
    {
        var legs = figure.Rig.Legs.ToDictionary(leg => leg, _ => new List<Vector2[]>());
        var gap = 0f;
        for (var frame = 0; frame < 360; frame++)
        {
            figure.Content.Position -= new Vector2(speed * Frame, 0);
            figure.Animator.Evaluate(Frame);
            foreach (var (leg, outlines) in legs)
            {
                outlines.Add(Outline(figure, leg.Name));
                var hip = figure.Joint("torso").PointToWorld(leg.Hip - figure.Rig.Pivot("torso"));
                gap = MathF.Max(gap, hip.Y - figure.Joint(leg.Name).Position.Y);
            }
        }
        if (gap > 0.09f)
            yield return $"a hip opens by {gap}";
        foreach (var (leg, outlines) in legs)
        {
            var ground = outlines.Min(outline => outline.Min(point => point.Y));
            var slips = outlines.Zip(outlines.Skip(1), (before, after) => before.Zip(after).MinBy(point => point.First.Y))
                .Where(sole => sole.First.Y < ground + 0.015f).Select(sole => MathF.Abs((sole.Second.X - sole.First.X) / (speed * Frame))).Order().ToList();
            if (slips.Count < outlines.Count / 5 || slips[slips.Count / 2] > 0.1f)
                yield return $"{leg.Name} is down in {slips.Count} frames and slips by {slips[slips.Count / 2]}";
        }
    }

    private static Vector2[] Outline(EnemyFigure figure, string part) =>
        Array.ConvertAll(figure.Rig.Outline(part), point => figure.Joint(part).PointToWorld(point - figure.Rig.Pivot(part)));

    private static void Play(EnemyFigure figure, float seconds)
    {
        for (var frames = seconds / Frame; frames > 0; frames--)
            figure.Animator.Evaluate(Frame);
    }

    private List<EnemyFigure> Open(Func<EnemyLook, bool> which)
    {
        var figures = EnemyLooks.All(_world).Where(which).Select(look => EnemyLooks.FigureOf(_world, look.Name)).ToList();
        Assert.NotEmpty(figures);
        _world.Scenes.Open("Figures", figures.Select(figure => new Node { figure.Content, figure.Skins }));
        return figures;
    }
}
