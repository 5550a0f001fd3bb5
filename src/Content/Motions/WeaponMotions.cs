namespace Zorvel.Content.Motions;

/// <summary>How weapons tremble, kick and crackle.</summary>
public static class WeaponMotions
{
    private const string Sway = "Sway";

    /// <summary>The saw is thrown back by what it cuts.</summary>
    public static readonly Clip Bite = Clip.Once("bite", 0.12f)
        .Move(Sway, (0, 0, 0), (0.2f, -0.05f, 0.03f), (0.45f, 0.025f, -0.03f), (0.7f, -0.02f, 0.015f), (1, 0, 0));

    /// <summary>One shot: the gun kicks, and the next barrels come up.</summary>
    public static readonly Clip Recoil = Clip.Once("recoil", 0.09f)
        .Move(Sway, (0, 0, 0), (0.25f, -0.09f, 0.01f, Ease.OutQuint), (0.75f, 0.015f, 0), (1, 0, 0))
        .Turn("belt", (0, 0), (0.35f, 7), (0.75f, -5), (1, 0))
        .Active("barrels", (0, false), (0.55f, true))
        .Active("barrels-turned", (0, true), (0.55f, false));

    private static readonly Clip SawHum = Clip.Loop("hum", 0.09f)
        .Move("arm", (0, 0, 0.006f), (0.5f, 0, -0.006f));

    private static readonly Clip PilotFlame = Clip.Loop("pilot flame", 0.42f)
        .Scale("flame", (0, 1, 1), (0.25f, 0.85f, 1.1f), (0.5f, 1.08f, 0.92f), (0.75f, 0.9f, 1.04f))
        .Turn("flame", (0, -4), (0.5f, 5));

    private static readonly Clip Blaze = Clip.Loop("blaze", 0.1f)
        .Move(Sway, (0, -0.03f, 0.008f), (0.5f, -0.045f, -0.008f))
        .Scale("flame", (0, 1.35f, 1.3f), (0.5f, 1.15f, 1.45f))
        .Turn("maw", (0, -10), (0.5f, -8));

    private static readonly Clip Chill = Clip.Loop("chill", 1.6f)
        .Scale("frost", (0, 1, 1), (0.5f, 1.05f, 1.04f));

    private static readonly Clip Blow = Clip.Loop("blow", 0.11f)
        .Move(Sway, (0, -0.025f, 0.007f), (0.5f, -0.04f, -0.007f))
        .Scale("frost", (0, 1.12f, 1.08f), (0.5f, 1.04f, 1.16f));

    private static readonly Clip Crackle = Clip.Loop("crackle", 0.5f)
        .Scale("arc", (0, 1, 1), (0.2f, 0.8f, 1.1f), (0.4f, 1, 0.9f), (0.6f, 1.15f, 1), (0.8f, 0.85f, 1.05f))
        .Turn("arc", (0, 0), (0.3f, 9), (0.6f, -8));

    private static readonly Clip Surge = Clip.Loop("surge", 0.16f)
        .Scale("arc", (0, 1.2f, 1.15f), (0.25f, 0.8f, 1.3f), (0.5f, 1.35f, 1), (0.75f, 0.9f, 1.2f))
        .Turn("arc", (0, -12), (0.33f, 14), (0.66f, -5))
        .Scale("body", (0, 1, 1), (0.5f, 1.015f, 0.985f));

    public static readonly AnimationController Saw = new()
    {
        new AnimationLayer("base")
        {
            new AnimationState("rest").To("hum", 0.2f, When.Is("startGame")),
            new AnimationState("hum", SawHum).To("rest", 0.2f, When.Triggered("deactivate")),
        },
    };

    public static readonly AnimationController Flamethrower = Bursts(PilotFlame, Blaze);

    public static readonly AnimationController CryoGun = Bursts(Chill, Blow);

    public static readonly AnimationController Shocker = Bursts(Crackle, Surge);

    /// <summary>All that moves is its recoil.</summary>
    public static readonly AnimationController MachineGun = new() { new AnimationLayer("base") { new AnimationState("rest") } };

    private static AnimationController Bursts(Clip idle, Clip attack) => new()
    {
        new AnimationLayer("base")
        {
            new AnimationState("idle", idle).To("attack", 0.06f, When.Is("attack")),
            new AnimationState("attack", attack).To("idle", 0.2f, When.Not("attack")),
        },
    };
}
