using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Moves a fight of the boss mode on, in which the tower stands.</summary>
public sealed class BossGameLoopFixedUpdateEntity(IZorvelRuntimeService runtimeService) : IFixedUpdatableState
{
    public void FixedUpdate() => runtimeService.CurrentEnemiesController.Move();
}
