/*
 * Assembles a tower from loaded templates, keeps it moving and passes the scripts' calls on to it.
 * Load makes it ready in two steps: IsReady turns true once the tower with its hero exists, and
 * from then on FixedUpdate moves it while the blocks are still being added; IsStacked follows
 * after the last block. Tower throws before the first step, so wait for IsReady before calling
 * Hurt, Buy, Fire and the like, and for IsStacked if the whole stack matters. A floor is an index
 * into the list of blocks, from 0.
 */
using System.Numerics;
using Zorvel.Content.Templates.Towers;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Showcases;

/// <summary>Builds a tower with a full stack, drives it, and lets scripts call what may happen to it.</summary>
public sealed class ShownTower : Component, IFixedUpdate, IUpdate
{
    private const float Road = -2.925f;
    private const float CameraOffset = 3;
    private const float BlockHealth = 500;

    [Inject] private readonly Container _container = null!;

    private Tower? _tower;
    private TowerTemplates _templates = null!;

    /// <summary>
    /// An entry's index becomes the block's place in the tower. Upgrade and Buy borrow their
    /// pictures from here as well, so reordering the entries changes them too.
    /// </summary>
    public static (string Picture, string Weapon)[] Stack { get; } =
    [
        ("block-1", "BlockWeapons/Of/saw"), ("block-3", "BlockWeapons/Of/flamethrower"), ("block-2", "BlockWeapons/Of/machinegun"),
        ("block-6", "BlockWeapons/Of/cryo-2"), ("block-1", "BlockWeapons/Of/shocker-3"),
    ];

    /// <summary>Follows the tower, unless something else moves it.</summary>
    public Node? Camera { get; init; }

    public bool IsReady => _tower != null;

    /// <summary>All its blocks stand on it.</summary>
    public bool IsStacked { get; private set; }

    public Tower Tower => _tower ?? throw new InvalidOperationException("The tower is still being loaded.");

    public void FixedUpdate() => _tower?.Mover.Move();

    public void Update()
    {
        // Without a Camera nothing happens here, which leaves it to others, such as ShownCrowd, to
        // move the view.
        if (_tower is { Mover: var mover } && Camera != null)
            Camera.Position = new Vector2(mover.Pos.X + mover.XOffset + CameraOffset, 0);
    }

    public void Hurt(int floor, float damage) => Tower.Blocks.List[floor].TakeDamage(new EnemyDamageData(damage));

    public void Lose(int floor) => Tower.Blocks.List[floor].ForceKill();

    public void Sell(int floor) => Tower.Blocks.ForceDestroyBlock(Tower.Blocks.List[floor]);

    public void Upgrade(int floor)
    {
        // Takes the picture of the fourth entry, block-6, whatever the block looked like; the
        // health stays at 500.
        Tower.Blocks.List[floor].SetBlockLevel(Stack[3].Picture, BlockHealth);
        Tower.Blocks.List[floor].PlayUpgradeBlockAnimation();
    }

    public void Buy()
    {
        // The count before adding is the next free place: with five blocks the new one gets 5. It
        // carries no weapon, as only Load attaches those.
        AddBlock(Tower.Blocks.List.Count, Stack[0].Picture).PlayAddBlockAnimation();
        Tower.Player.OnBlockAdded();
    }

    /// <summary>Lets him fire, a little upwards.</summary>
    public void Fire(float aim)
    {
        Tower.Player.PlayerWeapon.PlayerAnimator.SetAttackBoolean(true);
        Tower.Player.PlayerWeapon.WeaponTransform.LocalRotation = aim;
    }

    public void FireAll()
    {
        Tower.Blocks.OnGameStarted();
        Tower.Blocks.StartAttackFlow();
    }

    public void Arrive() => Tower.PortalHandle.LevelStartPortal();

    public void Leave()
    {
        Tower.Mover.Stop();
        Tower.PortalHandle.OpenPortalAndJump();
    }

    protected override void OnStart() => Load().Forget();

    private async Task Load()
    {
        var dress = new WorldConfig { Name = "city" }.TowerSkin();
        // Everything is awaited together first, because TemplatesOf and the two factories below
        // use the templates without waiting.
        await Task.WhenAll([
            World.Assets.Load<Template>("PlayerTower/Chassis"), World.Assets.Load<Template>("PlayerTower/Block"),
            World.Assets.Load<Template>("PlayerTower/Hero"), .. dress.Sprites.Select(static sprite => sprite.Load()),
        ]);
        _templates = PlayerTower.TemplatesOf(World);
        var tower = new TowerFactory(_templates, _container).CreateTower(
            new TowerConfig { BaseConfig = new BaseTowerConfig { moveSpeed = 2500 }, Skin = dress }, null, Road);
        var hero = new PlayerOnTowerFactory(new PlayerOnTowerConfig { startHealth = 1000 }, _templates, _container)
            .CreatePlayer(tower.PlayerParentTransform, null);
        tower.TakeUp(hero);
        // Must come before the loop: AddBlock goes through the Tower property, which throws while
        // this is null.
        _tower = tower;
        foreach (var (number, (picture, weapon)) in Stack.Index())
        {
            // Each weapon is awaited before its block is made, so the stack can grow over several
            // frames, but no block stands there waiting for its weapon.
            var template = await World.Assets.Load<Template>(weapon);
            AddBlock(number, picture).AttachWeapon(StageWeapons.Make(_container, template), tower.Node);
        }
        // Enabled only when the stack is complete, so it plays no part while blocks are still
        // being added.
        tower.BlocksFalling.Enable();
        // Stays true from here on, even when blocks are sold or lost later.
        IsStacked = true;
        World.Events.Add(tower.Node.Name, "ready");
    }

    /// <summary>
    /// Place, health and picture are set before the tower receives the block. Needs _templates and
    /// _tower, both of which Load sets first.
    /// </summary>
    private Block AddBlock(int place, string picture)
    {
        var block = _container.Spawn<Block>(_templates.Block, Tower.Blocks.Node);
        block.BlockData = new BlockData { orderInTower = place };
        block.InitHealth(BlockHealth);
        block.SetBlockLevel(picture, BlockHealth);
        Tower.Blocks.AddBlock(block);
        return block;
    }
}
