using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>His burning hoop strikes sparks from blocks, and none from the hero.</summary>
public sealed class CircusBoss : WalkInBoss
{
    /// <summary>They start by themselves when his clip wakes them.</summary>
    public required ParticleSystem CircusSparks { get; init; }

    protected override void TakeAim(IReadOnlyList<Block> blocks, PlayerOnTower? hero)
    {
        if (blocks.Count == 0)
            DisableSparksFromAttack();
    }

    private void DisableSparksFromAttack() => CircusSparks.StartsItself = false;
}
