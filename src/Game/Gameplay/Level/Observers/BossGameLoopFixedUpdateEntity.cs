using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>Moves a fight of the boss mode on, in which the tower stands.</summary>
public sealed class BossGameLoopFixedUpdateEntity(BossModeController enemies) : IFixedUpdatableState
{
    public void FixedUpdate() => enemies.Move();
}
