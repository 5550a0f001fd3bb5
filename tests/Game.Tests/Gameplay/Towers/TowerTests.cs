/*
 * Tests the tower in a simulated world: how blocks and hero fall, how the tower drives, and where
 * it stops. The constructor sets the collision rules and builds the tower before each test. Tests
 * then add blocks or bodies and advance time frame by frame through Play or their own loops.
 * Driving needs Drive, which calls the mover in every fixed step from then on.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Tests.Gameplay;

public sealed class TowerTests : IDisposable
{
    private readonly World _world = new();
    private readonly Tower _tower;

    public TowerTests()
    {
        // Sets which layers collide; the crowd test relies on enemies pushing against the tower.
        _world.Physics.Collisions = PlayerLayers.Collisions;
        TestTower.BindServices(_world.Container);
        _tower = TestTower.Make(_world.Container);
    }

    private float HeroHeight => _tower.Player.Node.Position.Y;

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Losing_a_middle_block_drops_the_upper_ones_with_the_hero_at_ten_units_a_second()
    {
        Assert.Equal(1, HeroHeight);
        var blocks = AddBlocks(4);
        Assert.Equal(5, HeroHeight);
        _tower.BlocksFalling.Enable();

        // Nothing falls while the dead block is still there: after 0.14 seconds it is active and
        // the hero still at 5.
        blocks[1].ForceKill();
        Play(0.14f);
        Assert.Equal((true, 5), (blocks[1].Node.IsActive, HeroHeight));

        // Measures when the block goes, at most 0.05 seconds later, so that the fall below is
        // timed from that moment.
        var before = _world.Clock.Time;
        while (blocks[1].Node.IsActive)
            _world.Frame();
        var gone = _world.Clock.Time;
        Assert.InRange(gone - before, 0, 0.05f);
        // At ten units a second, 0.05 seconds make half a unit: the hero goes from 5 to 4.5 and
        // the block above the gap from 3 to 2.5.
        Play(0.05f);
        Assert.Equal(4.5f, HeroHeight, 0.01f);
        Assert.Equal(2.5f, blocks[2].Node.Position.Y, 0.01f);
        // Another 0.1 seconds would be enough for more than one unit in total, but the fall ends
        // exactly at the gap's height.
        Play(0.1f);
        Assert.Equal((4, 2, 3), (HeroHeight, blocks[2].Node.Position.Y, blocks[3].Node.Position.Y));
        Assert.Equal([blocks[1].BlockData], _tower.Blocks.DestroyedBlocksData);
    }

    [Fact]
    public void A_sold_block_leaves_no_gap()
    {
        AddBlocks(3);
        // No frame is played after this: the upper block and the hero must drop by one unit at
        // once, from 3 to 2 and from 4 to 3.
        _tower.Blocks.ForceDestroyBlock(_tower.Blocks.List[1]);
        Assert.Equal((3, 2), (HeroHeight, _tower.Blocks.List[1].Node.Position.Y));
        _tower.Blocks.DestroyAllBlocks();
        Assert.Equal(1, HeroHeight);
    }

    [Fact]
    public void A_block_bought_while_the_hero_still_falls_lifts_him_for_good()
    {
        AddBlocks(1);
        // Imitates a fall from 2 to 1 and adds a block halfway through. The last wait outlasts the
        // tween, so a tween still running would have pulled the hero down from 3.
        _tower.PlayerParentTransform.TweenPosition(new Vector2(0, 1), 0.2f);
        Play(0.1f);
        AddBlocks(1);
        Play(0.2f);
        Assert.Equal(3, HeroHeight);
    }

    [Fact]
    public void A_crowd_slows_the_tower_and_never_keeps_it_behind_its_furthest_point()
    {
        Drive();
        Play(2);
        var free = _tower.Node.Position.X;
        Assert.InRange(free, 1.5f, 2.2f);

        // Twelve bodies 0.8 wide stand 0.9 apart, the first two units ahead of the tower, and each
        // is pushed back towards it in every fixed step.
        var crowd = Enumerable.Range(0, 12).Select(n => Push(new Vector2(free + 2 + n * 0.9f, 0.5f))).ToList();
        EveryStep(() => crowd.ForEach(body => body.AddForce(new Vector2(-900, 0))));
        for (var frame = 0; frame < 360; frame++)
        {
            _world.Frame();
            // Pushing may move the tower back from its furthest point by no more than 0.03.
            Assert.InRange(_tower.Node.Position.X, _tower.Mover.MaxPassedX - 0.03f, float.MaxValue);
        }
        // Six seconds against the crowd bring it at most 3 units further, though two free seconds
        // gave at least 1.5.
        Assert.InRange(_tower.Node.Position.X, free, free + 3);
    }

    [Fact]
    public void It_settles_before_an_enemy_tower_and_rolls_on_after_that_fell()
    {
        var nest = new StopData(true, new Vector2(8, 0), 4.5f, false, 0.5f, 0.1f);
        Drive();
        for (var frame = 0; frame < 900; frame++)
        {
            _world.Frame();
            // The call both steers and answers. It must say true from x 3 on, which is 8 - 4.5 -
            // 0.5, and the tower comes to rest at 8 - 4.5 = 3.5.
            Assert.Equal(_tower.Node.Position.X >= 3, _tower.Mover.CheckStop(nest));
        }
        Assert.Equal(3.5f, _tower.Node.Position.X, 0.02f);

        for (var frame = 0; frame < 60; frame++)
        {
            _world.Frame();
            // Default stop data means there is nothing to stop for, so the tower drives on from
            // 3.5 and passes 4 within a second.
            _tower.Mover.CheckStop(default);
        }
        Assert.InRange(_tower.Node.Position.X, 4, 5);
    }

    [Fact]
    public void Before_a_boss_it_waits_instead_of_rolling_back()
    {
        Drive();
        Play(3);
        var x = _tower.Node.Position.X;
        // Keeping 10 units from a boss only 6 ahead would put the stopping point at x - 4, behind
        // the tower; it must hold its place instead.
        var boss = new StopData(true, new Vector2(x + 6, 0), 10, true, 2, 0.05f);
        for (var frame = 0; frame < 120; frame++)
        {
            _world.Frame();
            _tower.Mover.CheckStop(boss);
        }
        Assert.InRange(_tower.Node.Position.X, x, x + 0.5f);
    }

    [Fact]
    public void The_dead_hero_reacts_to_nothing_and_lets_enemies_pass()
    {
        // The damage is far above the hero's 100 health. The tower's collider goes off at once,
        // before any frame, while the hero's node is switched off only later.
        _tower.Player.TakeDamage(new EnemyDamageData(1000));
        Assert.False(_tower.Collider.Enabled);
        Play(3);
        Assert.False(_tower.Player.Node.IsActive);
    }

    /// <summary>
    /// Orders start from 0 on each call. The returned list is a copy, so a test can still reach a
    /// block by its old index after the tower has dropped it.
    /// </summary>
    private List<Block> AddBlocks(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var block = _world.Container.Spawn<Block>(TestTower.Templates.Block, _tower.Blocks.Node);
            block.BlockData = new BlockData { orderInTower = i };
            block.InitHealth(100);
            _tower.Blocks.AddBlock(block);
        }
        return [.. _tower.Blocks.List];
    }

    /// <summary>
    /// Makes an enemy-layer body that slides only sideways and has no friction, and returns it so
    /// the test can apply forces.
    /// </summary>
    private Body Push(Vector2 place)
    {
        var body = new Body { Mass = 50, GravityScale = 0, Freeze = Freeze.Y | Freeze.Rotation };
        var node = new Node("Enemy") { body, new CapsuleCollider { Size = new Vector2(0.8f, 1), Friction = 0 } };
        node.LocalPosition = place;
        _world.Scenes.Put(node.OnLayer(PlayerLayers.EnemyRoad1));
        return body;
    }

    private void Drive() => EveryStep(_tower.Mover.Move);

    private void EveryStep(Action act) => _world.Scenes.Put(new Node { new Stepper(act) });

    /// <summary>
    /// Time runs in sixtieths of a second and is rounded to whole frames: 0.14 seconds is 8.4, so 8
    /// frames.
    /// </summary>
    private void Play(float seconds)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            _world.Frame();
    }

    /// <summary>
    /// Runs the action in the fixed step, where the forces of the mover and the crowd belong.
    /// </summary>
    private sealed class Stepper(Action act) : Component, IFixedUpdate
    {
        public void FixedUpdate() => act();
    }
}
