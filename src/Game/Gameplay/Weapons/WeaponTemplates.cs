namespace Zorvel.Gameplay.Weapons;

/// <summary>The weapons of every kind and evolution level, by the names that the tables use. The scene of a mode binds them.</summary>
public sealed record WeaponTemplates(IReadOnlyDictionary<string, Template> ByName);
