using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Motions;

/// <summary>How a block of the tower comes, grows and breaks. It stands on its lower edge, so it squashes towards that.</summary>
public static class BlockMotions
{
    private const string Body = "Content";
    private const string Weapon = "Weapon";

    /// <summary>Drops from above and lands with its weight.</summary>
    private static readonly Clip Add = Clip.Once(Block.AddClip, 0.55f)
        .Move(Body, (0, 0, 1.6f), (0.42f, 0, 0, Ease.InQuad), (0.6f, 0, 0.07f), (0.78f, 0, 0))
        .Scale(Body, (0, 0.9f, 1.12f), (0.42f, 0.92f, 1.1f), (0.52f, 1.14f, 0.8f), (0.68f, 0.95f, 1.07f), (0.84f, 1.03f, 0.97f), (1, 1, 1))
        .Turn(Body, (0, -7), (0.42f, 2), (0.55f, -1.5f), (0.8f, 0));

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
