using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>Lets the blocks above a gap fall onto the ones below, with the hero on top.</summary>
public sealed class TowerBlocksFalling : Component, IUpdate
{
    private const float FallSpeed = 10;

    private Tower _tower = null!;
    private bool _isPlayerInclude = true;

    /// <summary>Puts the hero on the empty tower.</summary>
    public void Initialize()
    {
        _isPlayerInclude = true;
        SetBlocks(immediately: false);
    }

    /// <summary>From the start of a battle on.</summary>
    public void Enable() => Enabled = true;

    /// <summary>Whether the hero comes down with the blocks.</summary>
    public void ChangePlayerForFalling(bool isPlayerInclude) => _isPlayerInclude = isPlayerInclude;

    public void Update() => SetBlocks(immediately: false);

    /// <summary>Brings every block nearer to its place, or at once into it.</summary>
    public void SetBlocks(bool immediately)
    {
        var place = _tower.BlocksStartPoint.LocalPosition;
        foreach (var block in _tower.Blocks.List)
        {
            MoveTo(block.Node, place, immediately);
            place = block.Node.LocalPosition + new Vector2(0, block.Height);
        }
        if (_isPlayerInclude || immediately)
            MoveTo(_tower.PlayerParentTransform, place, immediately || _tower.Blocks.List.Count > 0);
    }

    protected override void OnCreate()
    {
        _tower = Node.Need<Tower>();
        Enabled = false;
    }

    private void MoveTo(Node node, Vector2 place, bool immediately)
    {
        if (!immediately)
        {
            node.LocalPosition = Approach.Towards(node.LocalPosition, place, FallSpeed * World.Clock.Delta);
            return;
        }
        // A fall that still runs, as after a sale, would carry it back.
        node.KillTweens(complete: true);
        node.LocalPosition = place;
    }
}
