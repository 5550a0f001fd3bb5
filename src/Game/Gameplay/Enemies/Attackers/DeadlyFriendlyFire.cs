namespace Zorvel.Gameplay.Enemies;

/// <summary>Marks enemies that die of the explosions of others.</summary>
public sealed class DeadlyFriendlyFire : Component;
