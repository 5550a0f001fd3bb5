namespace Zorvel.Gameplay.Abilities;

/// <summary>One buff on one weapon.</summary>
public abstract class BuffComponent : Component;
