/*
 * Tests buying, upgrading, moving, selling and losing blocks, with the saved progress and the
 * standing tower compared after each. The constructor binds the progress, and every test then
 * calls Start, which saves the given blocks and builds the level from them. Blocks is what stands
 * and Saved is what is stored; both share the BlockData objects, so a change to one can be seen in
 * the other. The services can be resolved only after Start has bound them.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Progress;

namespace Zorvel.Tests.Gameplay;

public sealed class TowerInteractionTests : IDisposable
{
    private readonly World _world = new();
    private readonly TestLevel _level = new();
    private readonly BlocksProgress _saved;
    private int _saves;

    public TowerInteractionTests()
    {
        _saved = new BlocksProgress(_world);
        // Counts each update of the progress; Start sets the count back to 0.
        _saved.OnDataUpdated += _ => _saves++;
        _world.Container.BindInstance(_saved);
    }

    /// <summary>
    /// Resolved at each use, because the binding does not exist yet when the test object is made.
    /// </summary>
    private TowerSystemInteractionsService Interactions => _world.Container.Resolve<TowerSystemInteractionsService>();

    private TowerBlocksService Service => _world.Container.Resolve<TowerBlocksService>();

    private List<Block> Blocks => _level.Tower.Blocks.List;

    private List<BlockData> Saved => _saved.Model.BlocksClassic.list;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_bought_block_is_saved_and_stands_on_top_before_its_buttons_open()
    {
        Start();
        var updates = 0;
        Service.OnBlocksUpdated += () => updates++;
        // The second block goes in below the first, so it takes order 0 and moves the first to 1.
        // That is why "panel 0" is noted twice, while the roulette shows only for the first block.
        Service.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        Service.AddBlockClicked(0, BlockAttachPos.bottom, isDebug: false);

        Assert.Equal(Saved, Blocks.Select(block => block.BlockData));
        Assert.Equal([0, 1], Saved.Select(block => block.orderInTower));
        Assert.Equal(["roulette", "panel 0", "panel 0"], _level.Opened);
        // One update and one save for each purchase, and the hero at his starting height of 1 plus
        // two blocks.
        Assert.Equal((2, 2, 3), (updates, _saves, _level.Tower.Player.Node.Position.Y));
    }

    [Fact]
    public void The_saved_tower_stands_again_with_its_weapons()
    {
        Start(new BlockData { blockLvl = 2, weaponData = Weapon(1, 3) }, new BlockData { weaponData = new WeaponData() });

        Assert.Equal(["panel 0 armed", "panel 1"], _level.Opened);
        // Attack is 20 at level 1, doubled for each of 3 stages: 160. Health is 100 + 2 * 10 =
        // 120, and block level 2 picks the third name, "tin".
        Assert.Equal((20 * 8, 120, "tin"), (Blocks[0].CurrentWeapon!.CurrentAttackPower, Blocks[0].HealthComponent.Health.Value, Blocks[0].MainSprite.Sprite!.Name));
        // Default weapon data is turned into null on restoring, so the second block counts as
        // unarmed.
        Assert.Null(Saved[1].weaponData);
        Assert.Same(Saved[0], Blocks[0].BlockData);
    }

    [Fact]
    public void The_last_stage_of_a_weapon_leads_to_its_evolution()
    {
        Start(new BlockData { weaponData = Weapon(0, 4) });
        var weapon = Blocks[0].CurrentWeapon!;

        // From stage 4 to 5 the same weapon stays and hits with 10 * 32 = 320; false says that no
        // evolution took place.
        Assert.False(Interactions.UpgradeWeapon(_level.Tower.Blocks.List[0]));
        Assert.Equal((weapon, 10 * 32), (Blocks[0].CurrentWeapon, weapon.CurrentAttackPower));
        Assert.True(BlocksProgressHandler.IsWeaponMaxStageReached(Saved[0]));

        // The next upgrade starts level 1 at stage 0 with a new weapon, whose attack is back at
        // 20.
        Assert.True(Interactions.UpgradeWeapon(_level.Tower.Blocks.List[0]));
        Assert.NotSame(weapon, Blocks[0].CurrentWeapon);
        Assert.Equal((1, 0, 20), (Saved[0].weaponData!.level, Saved[0].weaponData!.stage, Blocks[0].CurrentWeapon!.CurrentAttackPower));
    }

    /// <summary>
    /// Levels count from 0 and stages end at 5, so level 2 at stage 5 is the end, and a level past
    /// the last cannot grow either.
    /// </summary>
    [Theory]
    [InlineData(1, 5, true)]
    [InlineData(2, 4, true)]
    [InlineData(2, 5, false)]
    [InlineData(3, 0, false)]
    public void A_weapon_grows_up_to_the_last_stage_of_its_last_level(int level, int stage, bool canGrow)
    {
        Start();
        Assert.Equal(canGrow, Interactions.CanUpgradeWeapon(Weapon(level, stage)));
    }

    [Fact]
    public void Blocks_grow_move_and_are_sold_in_both_towers()
    {
        Start(new BlockData(), new BlockData(), new BlockData());
        var (first, second, third) = (Blocks[0], Blocks[1], Blocks[2]);

        Interactions.UpgradeBlock(_level.Tower.Blocks.List[2]);
        Assert.Equal((110, 1), (third.HealthComponent.Health.Value, Saved[2].blockLvl));

        // Moves the top block to the bottom; SaveOrder then writes the new places into the block
        // data.
        Interactions.ShiftBlockInList(2, 0);
        Interactions.SaveOrder();
        Assert.Equal([third, first, second], Blocks);
        Assert.Equal([0, 1, 2], Blocks.Select(block => block.BlockData.orderInTower));

        // Index 1 now holds the first block. Selling it removes it from the saved list as well,
        // and the second block moves from order 2 to 1.
        Service.SellBlock(_level.Tower.Blocks.List[1]);
        Interactions.SaveOrder();
        Assert.Equal([third.BlockData, second.BlockData], Saved);
        Assert.Equal(1, second.BlockData.orderInTower);
    }

    [Fact]
    public void What_dies_in_battle_stays_saved_and_is_told()
    {
        Start(new BlockData(), new BlockData());
        var updates = 0;
        Service.OnBlocksUpdated += () => updates++;
        // The test itself connects a block's death to the service; the two updates expected for
        // the deaths come through this link.
        _level.Tower.Blocks.OnBlockDied += Service.UpdateBlocksStateManually;

        Service.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        Blocks[2].ForceKill();
        Blocks[0].ForceKill();
        // A killed block stays for a short while before it goes, and twelve frames, 0.2 seconds,
        // cover that.
        for (var frame = 0; frame < 12; frame++)
            _world.Frame();

        // Three blocks remain saved though one stands; the updates are one for the purchase and
        // two for the deaths.
        Assert.Equal((3, 1, 1 + 2), (Saved.Count, Blocks.Count, updates));
    }

    [Fact]
    public void A_stronger_hero_fills_the_health_of_his_blocks()
    {
        Start(new BlockData());
        // Leaves the block at 40 of 100; raising the hero's maximum from 100 to 200 brings it back
        // to its own full 100.
        Blocks[0].HealthComponent.DealDamage(60);
        _level.Tower.Player.HealthComponent.SetMaxHealth(200);
        Assert.Equal(100, Blocks[0].HealthComponent.Health.Value);
    }

    private static WeaponData Weapon(int level, int stage) =>
        new() { weaponType = WeaponType.Saw, level = level, stage = stage };

    /// <summary>
    /// Puts the blocks into the saved list and numbers them from the bottom before the level is
    /// built from that list. The save count is cleared last, so a test sees only saves of its own
    /// making.
    /// </summary>
    private void Start(params BlockData[] blocks)
    {
        Saved.AddRange(blocks);
        for (var i = 0; i < blocks.Length; i++)
            blocks[i].orderInTower = i;
        _level.Start(_world.Container);
        _saves = 0;
    }
}
