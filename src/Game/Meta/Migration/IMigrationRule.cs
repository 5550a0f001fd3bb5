namespace Zorvel.Meta.Migration;

/// <summary>Brings a save of an older version up to a feature that it has not known, once. Rules run in the order in which they are bound.</summary>
public interface IMigrationRule
{
    /// <summary>Marks the save as migrated and changes it, but pays nothing. Asked before every level, the very first one too.</summary>
    /// <returns>None if the save is new or migrated, or nothing is owed.</returns>
    Compensation? TryMigrate();
}
