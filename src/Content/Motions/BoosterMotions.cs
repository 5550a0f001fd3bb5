using Zorvel.Gameplay.Abilities.Boosters;

namespace Zorvel.Content.Motions;

/// <summary>How weapons wind up for their boosters, and how what they throw moves.</summary>
public static class BoosterMotions
{
    /// <summary>The weapon ducks back, bursts forward swollen, and settles.</summary>
    public static Clip WindUp() => Clip.Once("wind-up", 0.55f)
        .Move("Aim", (0, 0, 0), (0.2f, -0.3f, 0, Ease.OutQuad), (0.4f, 0.22f, 0, Ease.OutQuint), (0.7f, -0.05f, 0), (1, 0, 0))
        .Scale("Aim", (0, 1, 1), (0.2f, 0.8f, 1.25f), (0.4f, 1.3f, 1.15f), (0.7f, 0.97f, 1.04f), (1, 1, 1));

    public static readonly Clip Whirling = Clip.Loop("whirling", 0.5f)
        .Turn("blade", (0, 0), (0.999f, -1080, Ease.Linear))
        .Turn("whirl", (0, 0), (0.999f, -360, Ease.Linear));

    /// <summary>It leaves the weapon no larger than that.</summary>
    public static readonly Clip Swelling = Clip.Once("swelling", 0.2f).Scale("Look", (0, 0.5f), (1, 1, Ease.OutBack));

    public static readonly Clip Flickering = Clip.Loop("flickering", 0.12f).Scale("tail", (0, 1, 1), (0.5f, 1.35f, 0.85f));

    public static readonly Clip Crackling = Clip.Loop("crackling", 0.14f)
        .Active("Strong", (0, true), (0.5f, false))
        .Active("Wide", (0, false), (0.5f, true));

    /// <summary>Throbs faster and faster, and is twice its size when it bursts.</summary>
    public static Clip Fuse(float seconds) => Clip.Once("fuse", seconds).Scale(
        "Look", (0, 0.5f), (0.12f, 1), (0.45f, 1), (0.55f, 1.25f), (0.65f, 1), (0.73f, 1.35f), (0.8f, 1.05f), (0.87f, 1.5f), (0.92f, 1.2f), (1, 1.9f));

    public static readonly Clip Sighting = Clip.Loop("sighting", 1)
        .Turn("ring", (0, 0), (0.999f, 180, Ease.Linear))
        .Scale("dot", (0, 1), (0.25f, 1.5f), (0.5f, 1), (0.75f, 1.5f));

    /// <summary>The big bubble swells and bursts; the pool spreads, simmers and dries.</summary>
    public static Clip AcidBath(float seconds, float burstDelay)
    {
        var burst = burstDelay / seconds;
        var clip = Clip.Once("acid bath", seconds)
            .Scale("Bubble", (0, 0.2f, 0.2f), (burst * 0.6f, 0.85f, 1.05f, Ease.OutQuad), (burst, 1.1f, 0.95f))
            .Active("Bubble", (0, true), (burst, false))
            .Scale("Pool", (0, 0, 0), (burst * 1.4f, 1, 1, Ease.OutBack), (0.9f, 1.04f, 1), (1, 0, 0, Ease.InQuad))
            .Call(burst, nameof(PlasmaBoosterBlow.BubbleDamage))
            .Call(burst, nameof(PlasmaBoosterBlow.SpawnFlyingBubbles))
            .Call(burst, nameof(PlasmaBoosterBlow.SpawnGroundHole))
            .Call(burst, nameof(PlasmaBoosterBlow.SpawnGroundBubbles));
        for (var bubble = 1; bubble <= 4; bubble++)
        {
            var swells = bubble + 3;
            clip.Scale($"bubble-{bubble}", [.. Enumerable.Range(0, swells * 2).Select(key => (KeyFrame)((key / 2 + key % 2 * 0.95f) / swells, key % 2 * 1.3f))]);
        }
        return clip;
    }
}
