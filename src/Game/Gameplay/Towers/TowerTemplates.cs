namespace Zorvel.Gameplay.Towers;

/// <summary>What the player's tower is made of. The scene of a mode binds them.</summary>
public sealed record TowerTemplates(Template Tower, Template Block, Template Hero);
