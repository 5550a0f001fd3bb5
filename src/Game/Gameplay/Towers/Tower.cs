using System.Numerics;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Towers;

/// <summary>The player's tower: a chassis on wheels, its blocks, and the hero on top.</summary>
public sealed class Tower : Component
{
    private PlayerOnTower? _player;

    /// <summary>Where the lowest block stands.</summary>
    public required Node BlocksStartPoint { get; init; }

    /// <summary>What the hero hangs on; it stays on top of the blocks.</summary>
    public required Node PlayerParentTransform { get; init; }

    /// <summary>The tower's own motions, which follow the hero's.</summary>
    public required PlayerAnimator TowerAnimator { get; init; }

    /// <summary>What enemies lean on.</summary>
    public required Collider Collider { get; init; }

    public PlayerOnTower Player
    {
        get => _player ?? throw new InvalidOperationException("Nobody stands on the tower yet.");
        set => _player = value;
    }

    public TowerViewComponent View => field ??= Node.Need<TowerViewComponent>();

    public SkinComponent Skin => field ??= Node.Need<SkinComponent>();

    public PlayerTentViewComponent PlayerTentView => field ??= Node.Need<PlayerTentViewComponent>();

    public TowerMover Mover => field ??= Node.Need<TowerMover>();

    public TowerBlocks Blocks => field ??= Node.Need<TowerBlocks>();

    public TowerBlocksFalling BlocksFalling => field ??= Node.Need<TowerBlocksFalling>();

    public PortalHandleComponent PortalHandle => field ??= Node.Need<PortalHandleComponent>();

    /// <summary>Puts the hero on the tower and ties their motions together.</summary>
    public void TakeUp(PlayerOnTower player)
    {
        Player = player;
        player.TowerAnimator = TowerAnimator;
        player.MainTowerCollider2D = Collider;
        PortalHandle.PlayerOnTower = player;
    }

    /// <summary>When its battle is over: it rolls no further, and no weapon goes on.</summary>
    public void StandDown()
    {
        Mover.Stop();
        Blocks.DeactivateWeapons();
        Player.PreDestroyState();
    }
}

/// <summary>The pictures of the tower itself.</summary>
public sealed class TowerViewComponent : Component
{
    public required SortingGroup Wheels { get; init; }

    public required SortingGroup Chassis { get; init; }

    public required SpriteView Shadow { get; init; }

    /// <summary>Takes the tower out of the picture; its explosion takes its place.</summary>
    public void Disable()
    {
        Shadow.Node.SetActive(false);
        Wheels.Node.SetActive(false);
        Chassis.Node.SetActive(false);
    }

    protected override void OnCreate()
    {
        Wheels.Order = OrderInLayerConstants.TowerWheels;
        Chassis.Order = OrderInLayerConstants.TowerChassis;
        Shadow.Order = OrderInLayerConstants.Shadows;
    }
}

/// <summary>The pieces of the tower that look different in each world.</summary>
public sealed class SkinComponent : Component
{
    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    /// <summary>A skin that was made for other pieces is left alone.</summary>
    public void SetSkin(IReadOnlyList<Sprite> sprites)
    {
        if (sprites.Count != SpriteRenderers.Count)
            return;
        foreach (var (view, sprite) in SpriteRenderers.Zip(sprites))
            view.Sprite = sprite;
    }
}

/// <summary>The hero's tent at the back of the carriage.</summary>
public sealed class PlayerTentViewComponent : Component
{
    public required SortingGroup TentSortingGroup { get; init; }

    public Vector2 TentPosition => TentSortingGroup.Node.Position;

    public void Disable() => TentSortingGroup.Node.SetActive(false);

    /// <summary>Behind the health bars of the blocks, which stand on the same side.</summary>
    protected override void OnCreate() => TentSortingGroup.Order = OrderInLayerConstants.Tower + OrderInLayerConstants.HealthBars - 1;
}
