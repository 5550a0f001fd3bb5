namespace Zorvel.Meta.Backpack;

/// <summary>The backpack that carries coins from one level into the next. It grows for gems and gears.</summary>
public interface IBackpackService
{
    bool CanUpgrade();

    int GetMaxLevel();

    /// <param name="next">The price of the level after the present one.</param>
    int GetGemCost(bool next);

    /// <inheritdoc cref="GetGemCost"/>
    int GetGearsCost(bool next);

    /// <summary>How many coins it carries.</summary>
    /// <param name="next">At its next level.</param>
    int GetCapacity(bool next);

    /// <summary>Gives what is missing for the next level.</summary>
    void AddCurrencyForUpgradeIfNeed();
}
