namespace Zorvel.Data;

/// <summary>One buff of one weapon kind.</summary>
public sealed class BuffConfig
{
    public required WeaponType WeaponType { get; init; }

    public required BuffType BuffType { get; init; }

    /// <summary>The name of its drawing.</summary>
    public required string Icon { get; init; }

    /// <summary>The key of the card's text.</summary>
    public required string Description { get; init; }

    public bool ShowValuePerLevelInDescriptionWithoutFormat { get; init; }

    /// <summary>The card counts in what the level of the weapon kind adds.</summary>
    public bool AffectedByGlobalLeveling { get; init; }

    /// <summary>One for each of its levels.</summary>
    public required IReadOnlyList<BuffData> BuffData { get; init; }

    /// <summary>Its name in saves.</summary>
    public string ID => $"{WeaponType}{BuffType}";

    public int MaxLvlIndex => BuffData.Count - 1;

    /// <summary>Whether a smaller number makes it stronger.</summary>
    public bool IsRevertedBuff => BuffType == BuffType.attackCooldown;

    public BuffData GetBuffData(int lvlIndex) => BuffData[lvlIndex];

    /// <summary>With what the level of the weapon kind adds; none if levels cannot improve it.</summary>
    public BuffData? GetImprovedData(int lvlIndex, float bonus) => BuffData[lvlIndex].WithBonus(IsRevertedBuff ? -bonus : bonus);
}

/// <summary>All buffs, in the order in which they are drawn, saved and listed.</summary>
public sealed record BuffConfigsList(IReadOnlyList<BuffConfig> Buffs);
