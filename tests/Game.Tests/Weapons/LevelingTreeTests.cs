using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Icons;

namespace Zorvel.Tests.Weapons;

public sealed class LevelingTreeTests : IDisposable
{
    /// <summary>
    /// The number of evolutions open at levels 1 to 10: the second opens at level 4 and the third
    /// at level 8.
    /// </summary>
    private static readonly int[] Evolutions = [1, 1, 1, 2, 2, 2, 2, 3, 3, 3];

    private readonly WeaponAccount _account = new();
    private readonly List<int> _pictures = [];
    private readonly WeaponLevelingTreeCreator _tree;

    public LevelingTreeTests()
    {
        _account.Levels.Saw = [.. Evolutions.Select(static (opened, index) => Row(index + 1, opened))];
        var icons = StandIn.For<IIconService>((nameof(IIconService.GetWeaponLevelingTreeSpriteByIndex), Picture));
        _tree = new WeaponLevelingTreeCreator(_account.Get<WeaponLevelingService>(), icons, StandIn.For<IBuffService>());
    }

    public void Dispose() => _account.Dispose();

    [Fact]
    public void Only_evolutions_and_better_buffs_stand_in_the_tree_and_are_closed_until_reached()
    {
        _account.Get<WeaponLevelingService>().SetGlobalWeaponLevel(WeaponType.Saw, 6);

        var milestones = _tree.GetLevelingTreeData(WeaponType.Saw);

        // Level 8 brings both an evolution and a buff, but stands here once, as an evolution. At
        // level 6 the milestones 4 and 6 are reached, and 8 and 9 are closed.
        Assert.Equal(
            [(4, true, false), (6, false, false), (8, true, true), (9, false, true)],
            milestones.Select(static milestone => (milestone.UnlockLevel, milestone.IsEvolution, milestone.IsClosed)));
        // Only evolutions ask for a picture, with an index counted from 0: the second has 1, the
        // third 2.
        Assert.Equal([1, 2], _pictures);
    }

    /// <summary>
    /// Each row's price equals its level, so the prices name the levels still to be paid. From 4
    /// these are 5 to 8; from 8 no evolution is left, so they run to the table's end.
    /// </summary>
    [Theory]
    [InlineData(4, 2, 5, 6, 7, 8)]
    [InlineData(5, 2, 6, 7, 8)]
    [InlineData(8, 3, 9, 10)]
    [InlineData(10, 3)]
    public void The_way_to_the_next_evolution_costs_every_level_up_to_it(int level, int evolutionIndex, params int[] prices)
    {
        _account.Get<WeaponLevelingService>().SetGlobalWeaponLevel(WeaponType.Saw, level);

        Assert.Equal(prices, _tree.CalculateRequiredForNextEvolution(WeaponType.Saw, out var next).Select(static price => price.price));
        Assert.Equal(evolutionIndex, next);
    }

    private Sprite Picture(WeaponType type, int index)
    {
        _pictures.Add(index);
        return null!;
    }

    private static WeaponLevelingData Row(int level, int opened) => new()
    {
        level = level,
        levelGainData = new() { openedEvolution = opened, buffGainData = new() { buffType = level is 6 or 8 or 9 ? BuffType.SawStun : BuffType.none } },
        prices = [new() { currencyType = CurrencyType.Gears, price = level }],
    };
}
