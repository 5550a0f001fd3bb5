/*
 * Passes the touch state to the hero's weapon at each update, pressed or not, so the weapon also
 * hears when the press ends.
 */
using Zorvel.Framework.States;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Level;

/// <summary>Lets the player's finger aim for the hero.</summary>
public sealed class TowerManualAttackObserver(IZorvelRuntimeService runtimeService, ModePanels panels) : IUpdatableState
{
    public void Update()
    {
        var input = panels.GamePanel.PlayerAttackInputArea;
        runtimeService.Level.Player.PlayerWeapon.ManualAttackState(input.PointerDownInArea, input.MousePosition);
    }
}
