namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The burst of icebergs beside it, with which the cryo gun's booster begins.</summary>
public sealed class CryoBoosterParticleSpawner : Component
{
    public required ParticleSystem Icebergs { get; init; }

    /// <summary>Called by the wind-up. The bergs stand upright, wherever the gun points.</summary>
    public void PlayIcebergParticle()
    {
        Icebergs.Turn = Angles.Between(Icebergs.Node.Rotation, 0);
        Icebergs.Restart();
    }
}
