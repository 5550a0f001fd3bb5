using System.Numerics;

namespace Zorvel.Ui;

/// <summary>The part of the battle's screen where a finger aims for the hero.</summary>
public interface IPlayerAttackInputArea
{
    bool PointerDownInArea { get; }

    /// <summary>In the world.</summary>
    Vector2 MousePosition { get; }
}
