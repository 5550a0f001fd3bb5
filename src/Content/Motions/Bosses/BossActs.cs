using Zorvel.Content.Templates.Bosses;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>All that one boss acts, and how one clip leads to the next.</summary>
internal sealed class BossActs
{
    /// <summary>The blow of every attack has landed by then.</summary>
    private const float LaughsAfter = 0.7f;

    private static readonly string[] Eyes = ["eyes", "eye-front", "eye-back", "rider-eyes", "crown-eyes"];

    private static readonly Pose Laughing = new()
    {
        ["hips"] = (0, 0, -10), ["torso"] = (5, 0, -8), ["head"] = 12, ["jaw"] = -20, ["hat"] = (6, 0, -14), ["arm-front"] = -10, ["arm-back"] = 12,
        ["rider"] = 8, ["rider-jaw"] = -14, ["crown"] = 8, ["crown-jaw"] = -14, ["captain"] = 6, ["general"] = 8, ["wife"] = 5,
    };

    private static readonly Clip Wince = Eyes.Aggregate(
        Take.Once(0.34f).Rest(0).Pose(0.06f, new Pose { [BossJoints.Flinch] = (4, 10, -2) }, Ease.OutQuad).Rest(0.34f),
        static (take, eye) => take.Scale(eye, (0, 1, 1), (0.05f, 1.04f, 0.4f), (0.2f, 1.04f, 0.45f), (0.3f, 1, 1)));

    /// <summary>His belly shakes, his head goes back, and he shows all his teeth.</summary>
    private static readonly Clip Laugh = Take.Loop(0.84f)
        .Pose(0, Laughing * 0.8f).Between(0.14f, 0.71f, Laughing, Laughing * 0.72f, 0.14f);

    public required Clip Walk { get; init; }

    /// <summary>How many units one round of the walk carries him.</summary>
    public required float Stride { get; init; }

    /// <summary>Lies over the walk, for one who has no time to show off when he has arrived.</summary>
    public Clip? Entrance { get; init; }

    /// <summary>From the arrival until he stands.</summary>
    public Clip? Skid { get; init; }

    public Clip? Arrival { get; init; }

    public required Clip Idle { get; init; }

    /// <summary>Goes on whatever he does, until he dies.</summary>
    public Clip? Life { get; init; }

    /// <summary>By their numbers.</summary>
    public required Clip[] Attacks { get; init; }

    public required Clip Death { get; init; }

    public AnimationController Controller => field ??=
    [
        Body(),
        new AnimationLayer(BossAnimator.EntranceLayer) { new AnimationState("entrance", Entrance) },
        new AnimationLayer("life") { new AnimationState("living", Life).To("still", 0.1f, When.Is(BossAnimator.Death)), new AnimationState("still") },
        new AnimationLayer("hurt")
        {
            new AnimationState("calm").To("wince", 0, When.Triggered(BossAnimator.Hit)),
            new AnimationState("wince", Wince).To("calm", 0, When.Over),
        },
    ];

    private AnimationLayer Body()
    {
        var pace = Walk.Length / Stride / Clock.StepLength / BossAnimator.LegsSpeedOfUnit;
        var arrived = Skid != null ? "skid" : Arrival != null ? "arrival" : "idle";
        var body = new AnimationLayer("body")
        {
            new AnimationState("walk", Walk).Paced(BossAnimator.SpeedMultiplier, pace).To(arrived, 0.12f, When.Is(BossAnimator.Arrive)),
            new AnimationState("skid", Skid).To("arrival", 0.08f, When.Is(BossAnimator.Stop)),
            new AnimationState("arrival", Arrival).To("idle", 0.2f, When.Over),
            new AnimationState("idle", Idle).To("laugh", 0.25f, When.Is(BossAnimator.Laugh)),
            new AnimationState("laugh", Laugh),
            new AnimationState("death", Death),
        }.FromAny("death", 0.1f, When.Is(BossAnimator.Death));
        foreach (var (number, attack) in Attacks.Index())
        {
            var name = BossAnimator.AttackState(number);
            body.Add(new AnimationState(name, attack)
                .To("idle", 0.2f, When.Over).To("laugh", 0.3f, When.Past(LaughsAfter), When.Is(BossAnimator.Laugh)));
            body.FromAny(name, 0.15f, When.Not(BossAnimator.Death), When.Triggered(name));
        }
        return body;
    }
}
