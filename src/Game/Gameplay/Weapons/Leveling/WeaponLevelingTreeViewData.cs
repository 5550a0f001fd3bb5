namespace Zorvel.Gameplay.Weapons;

/// <summary>A level of a weapon kind that opens an evolution or improves a buff.</summary>
/// <param name="IsDamage">Whether the buff that it improves is the one for more damage.</param>
/// <param name="IsClosed">Whether the kind has yet to reach it.</param>
public readonly record struct WeaponLevelingTreeViewData(
    Sprite? Icon, bool IsEvolution, bool IsDamage, int UnlockLevel, string? LocalizationKey, bool IsClosed);
