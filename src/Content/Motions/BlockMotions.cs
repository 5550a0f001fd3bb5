using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Motions;

/// <summary>How a block of the tower comes, grows and breaks. It stands on its lower edge, so it squashes towards that.</summary>
public static class BlockMotions
{
    private const string Body = "Content";
    private const string Weapon = "Weapon";

    /// <summary>Shoots up out of the tower and tosses the hero into the air, then gives way as he lands.</summary>
    private static readonly Clip Add = Clip.Once(Block.AddClip, 0.9f)
        .Scale(Body, (0, 1.1f, 0.08f), (0.14f, 0.88f, 1.16f, Ease.OutQuad), (0.26f, 1.07f, 0.92f), (0.38f, 0.98f, 1.03f), (0.48f, 1, 1), (0.55f, 1, 1),
            (0.64f, 1.07f, 0.9f), (0.78f, 0.98f, 1.03f), (1, 1, 1));

    /// <summary>Bursts before it goes; its splinters are an effect.</summary>
    private static readonly Clip Destroy = Clip.Once(Block.DestroyClip, 0.15f)
        .Scale(Body, (0, 1, 1), (0.5f, 1.16f, 1.1f), (1, 0.7f, 0.5f))
        .Turn(Body, (0, 0), (0.35f, 4), (1, -8));

    /// <summary>Crouches, stretches, and stands as something better.</summary>
    private static readonly Clip Upgrade = Clip.Once(Block.UpgradeClip, 0.45f)
        .Scale(Body, (0, 1, 1), (0.18f, 1.12f, 0.82f), (0.45f, 0.9f, 1.14f), (0.7f, 1.05f, 0.95f), (1, 1, 1))
        .Move(Weapon, (0, 0, 0), (0.18f, 0, -0.12f), (0.45f, 0, 0.1f), (0.7f, 0, -0.03f), (1, 0, 0));

    public static readonly IReadOnlyList<Clip> All = [Add, Destroy, Upgrade];
}
