using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Gameplay.Towers;

/// <summary>Makes the player's tower for a level.</summary>
public sealed class TowerFactory(TowerTemplates templates, Container container)
{
    /// <param name="level">The object of the level, on which the tower hangs.</param>
    /// <param name="road">The height of the road on which it rolls.</param>
    /// <param name="shadow">None leaves the tower its own.</param>
    public Tower CreateTower(TowerConfig config, Node? level, float road, Sprite? shadow = null)
    {
        var tower = container.Spawn<Tower>(templates.Tower, level, new Vector2(0, road));
        tower.Skin.SetSkin([.. config.Skin.Sprites.Select(static sprite => sprite.Get())]);
        if (shadow != null)
            tower.View.Shadow.Sprite = shadow;
        tower.Mover.Initialize(config.BaseConfig.moveSpeed);
        return tower;
    }
}

/// <summary>What the player's tower is made of. The scene of a mode binds them.</summary>
public sealed record TowerTemplates(Template Tower, Template Block, Template Hero);
