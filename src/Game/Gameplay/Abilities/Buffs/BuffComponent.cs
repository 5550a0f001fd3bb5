namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>One buff on one weapon.</summary>
public abstract class BuffComponent : Component;
