using System.Numerics;
using Zorvel.Content.Motions.Enemies;
using Zorvel.Content.Scenery;
using Zorvel.Modes;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions;

/// <summary>How the hero loses: struck, he hangs in the air for a breath; then he tumbles down, is blown up once more, and lies flat.</summary>
internal static class HeroFall
{
    /// <summary>The moments of a defeat, in seconds after his death.</summary>
    public const float HatOff = 0.05f, Breath = DefeatScene.BreathSeconds, OnCarriage = 0.85f, OnRoad = 1.35f, HatBack = 1.75f;

    private const float Seconds = 2.5f;
    private const int Keys = 75;

    /// <summary>How far he sinks when he lies.</summary>
    private const float Thin = 0.42f;

    private static readonly Vector2 Middle = new(0, 0.85f);

    public static readonly Clip Clip = Clip.Once("fall", Seconds).Traced(Keys, part => At(part * Seconds))
        .Call(HatOff / Seconds, nameof(LostHat.FlyOff))
        .Turn("Grip", (0, 0), (0.03f, 50), (Breath / Seconds, 58), (0.3f, -30), (0.42f, 40), (OnRoad / Seconds, -26), (1, -26))
        .Scale("eyes", (0, 1, 1), (0.02f, 1.3f, 1.35f), (0.3f, 1.3f, 1.35f), (OnRoad / Seconds, 1, 0.12f), (1, 1, 0.12f));

    private static Pose At(float time)
    {
        var (flung, lying) = (Within(time, Breath, OnRoad), Within(time, OnRoad - 0.08f, OnRoad));
        var struck = Ease.OutQuad(Within(time, 0, 0.06f));
        var turn = 14 * struck + 4 * Within(time, 0.06f, Breath) + 342 * Within(time, Breath, OnCarriage) + 90 * Within(time, OnCarriage, OnRoad);
        var bounce = 0.16f * Arc(Within(time, OnRoad, OnRoad + 0.2f)) + 0.07f * Arc(Within(time, HatBack, HatBack + 0.16f));
        var flail = Wave(flung * 4) * (1 - lying);
        var jolt = Arc(Within(time, HatBack, HatBack + 0.3f));
        return new Pose
        {
            ["Figure"] = Rig.TurnAbout(Middle, turn) + new Bend(0, -0.1f * struck * (1 - flung), 0.24f * struck * (1 - flung) - Thin * lying + bounce),
            ["leg-front"] = -26 * struck * (1 - lying) + 38 * flail + 12 * lying + 34 * jolt,
            ["leg-back"] = 24 * struck * (1 - lying) - 38 * flail - 6 * lying + 46 * jolt,
            ["head"] = 14 * struck * (1 - lying) - 10 * lying,
        };
    }
}
