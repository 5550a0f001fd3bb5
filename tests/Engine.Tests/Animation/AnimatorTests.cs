using System.Numerics;
using static Engine.When;

namespace Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    private readonly World _world = new();
    private readonly Node _arm = new("arm");
    private readonly Node _head = new("head");
    private readonly Animator _animator = new();
    private readonly Gun _gun = new();
    private readonly Node _figure;

    public AnimatorTests()
    {
        _figure = new Node("Shooter") { _gun, new Node("body") { _animator, _arm, _head } };
        _arm.LocalRotation = 10;
        _animator.Controller = new AnimationController
        {
            new AnimationLayer("base")
            {
                new AnimationState("walk", Clip.Loop("walk", 1).Turn("arm", (0, 0), (0.5f, 40)))
                    .To("shoot", 0.1f, Is("attack")),
                new AnimationState("shoot", Clip.Once("shoot", 0.5f).Turn("arm", (0, 90)).Call(0.5f, nameof(Gun.Fire), 2))
                    .Paced("stunMultiplier").To("walk", 0.1f, Over, Not("attack")),
                new AnimationState("dead", Clip.Once("dead", 0.5f).Turn("head", (0, -70), (1, -90))),
                new AnimationState("headless", Clip.Once("headless", 0.5f).Active("head", (0, false))),
            }.FromAny("headless", 0, Triggered("death"), Equal("deathRandomizer", 7)).FromAny("dead", 0, Triggered("death")),
            new AnimationLayer("legs", 0)
            {
                new AnimationState("kick", Clip.Loop("kick", 1).Turn("arm", (0, -50))),
            },
        };
        _world.Scenes.Put(_figure);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_shooter_fires_at_its_event_and_never_while_stunned()
    {
        _animator.SetBool("attack", true);
        _animator.SetFloat(Animator.Id("stunMultiplier"), 0);
        Run(120);
        Assert.Empty(_gun.Shots);

        _animator.SetFloat("stunMultiplier", 1);
        Run(14);
        Assert.Empty(_gun.Shots);
        Run(2);

        Assert.Equal([(2, 100f)], _gun.Shots);
    }

    [Theory]
    [InlineData(0, "dead", -70, true)]
    [InlineData(7, "headless", 0, false)]
    public void Death_shows_in_the_frame_of_its_trigger(int randomizer, string state, float turn, bool hasHead)
    {
        Run(20);

        _animator.SetInteger("deathRandomizer", randomizer);
        _animator.SetTrigger("death");
        _animator.Evaluate(0);

        Assert.Equal((state, turn, hasHead), (_animator.State, _head.LocalRotation, _head.ActiveSelf));
        Assert.Equal(10, _arm.LocalRotation);
    }

    [Fact]
    public void A_clip_leaves_alone_what_it_has_no_track_for()
    {
        _head.LocalRotation = 33;
        _head.LocalPosition = new Vector2(1, 2);

        Run(30);

        Assert.Equal((33, new Vector2(1, 2)), (_head.LocalRotation, _head.LocalPosition));
        Assert.Equal(50, _arm.LocalRotation, 1);
    }

    [Fact]
    public void States_blend_and_tell_when_they_are_left()
    {
        var left = new List<string>();
        _animator.StateLeft += left.Add;
        _animator.SetBool("attack", true);

        Run(3);
        Assert.True(_animator.IsInTransition);
        Assert.Equal("walk", _animator.State);
        Assert.InRange(_arm.LocalRotation, 40, 70);
        Assert.Empty(left);
        Run(5);

        Assert.Equal(("shoot", false), (_animator.State, _animator.IsInTransition));
        Assert.Equal(["walk"], left);
        Assert.Equal(100, _arm.LocalRotation);
    }

    [Fact]
    public void A_layer_lies_over_the_others_by_its_weight()
    {
        _animator.Speed = 0;
        _animator.SetLayerWeight("legs", 0.5f);
        Run(1);
        Assert.Equal(-15, _arm.LocalRotation);

        _animator.SetLayerWeight("legs", 1);
        Run(1);

        Assert.Equal(-40, _arm.LocalRotation);
    }

    [Fact]
    public void Keys_between_others_are_passed_smoothly_and_a_loop_closes()
    {
        var player = new ClipPlayer
        {
            Clip = Clip.Loop("wave", 1).Turn("", (0, 0), (0.25f, 30), (0.5f, 60), (0.75f, 30)),
            StartsItself = true,
        };
        var node = _world.Scenes.Put(new Node { player });
        var steps = new List<float>();

        for (var i = 0; i < 120; i++)
        {
            var before = node.LocalRotation;
            Run(1);
            steps.Add(MathF.Abs(node.LocalRotation - before));
            Assert.InRange(node.LocalRotation, -0.01f, 60.01f);
        }

        Assert.True(steps.Zip(steps.Skip(1), (a, b) => MathF.Abs(a - b)).Max() < 0.5f);
        Assert.InRange(steps[14], 1.5f, 4);
    }

    [Fact]
    public void A_clip_player_plays_by_name_to_the_end_and_changes_properties()
    {
        var lamp = new Lamp();
        var player = new ClipPlayer
        {
            Clip = Clip.Once("open", 0.5f).Set<Lamp>("", nameof(Lamp.Light), (0, 1), (1, 3)),
            Clips = [Clip.Once("close", 0.2f).Set<Lamp, string>("", nameof(Lamp.Text), (0, "closing"), (1, "closed"))],
        };
        _world.Scenes.Put(new Node { lamp, player });

        player.Play();
        Run(29);
        Assert.True(player.IsPlaying);
        Run(1);
        Assert.Equal((false, 3), (player.IsPlaying, lamp.Light));

        player.Play("close");
        Run(5);
        Assert.Equal("closing", lamp.Text);
        Run(7);
        Assert.Equal(("closed", 3), (lamp.Text, lamp.Light));
    }

    [Fact]
    public void Events_at_the_ends_of_a_clip_come_once_and_in_a_loop_each_time()
    {
        var lamp = new Lamp();
        _animator.Node.Add(lamp);
        _animator.Controller = new AnimationController
        {
            new AnimationLayer("once")
            {
                new AnimationState("open", Clip.Once("open", 0.5f).Call(0, nameof(Lamp.Say), "a").Call(1, nameof(Lamp.Say), "z")),
            },
            new AnimationLayer("loop") { new AnimationState("blink", Clip.Loop("blink", 0.5f).Call(0.5f, nameof(Lamp.Say), "-")) },
        };

        Run(75);

        Assert.Equal("a-z--", lamp.Text);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(-1, true)]
    public void A_limb_reaches_its_target(float side, bool bendsLeft)
    {
        var hand = new Node("hand").At(0, -0.8f);
        var elbow = new Node("elbow") { hand }.At(0.1f, -1);
        var shoulder = new Node("shoulder") { elbow }.At(0.3f, 0.2f);
        var target = _world.Scenes.Spawn("target").At(1.2f, -0.4f);
        _world.Scenes.Put(new Node("torso")
        {
            shoulder, new LimbReach { Upper = shoulder, Lower = elbow, Tip = hand, Target = target, BendsLeft = bendsLeft },
        }.At(0.2f, 0.1f).Turned(20).Scaled(side, 1));

        Run(1);

        Assert.True(Vector2.Distance(target.Position, hand.Position) < 1e-3f, $"{hand.Position}");
    }

    [Fact]
    public void Running_animators_allocate_nothing()
    {
        Run(100);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
                _world.Animations.Advance();
        }));
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            _world.Frame();
    }

    private sealed class Gun : Component
    {
        public List<(int Bullets, float ArmTurn)> Shots { get; } = [];

        public void Fire(int bullets) => Shots.Add((bullets, Node.Find("arm")!.LocalRotation));
    }

    private sealed class Lamp : Component
    {
        public float Light { get; set; }

        public string Text { get; set; } = "";

        public void Say(string text) => Text += text;
    }
}
