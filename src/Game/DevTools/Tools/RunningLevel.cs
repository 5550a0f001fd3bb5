using Zorvel.Data;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.DevTools;

/// <summary>
/// The level as far as tools may touch it: on its home screen and in its battle. While it is loaded, paid out or left, a flow is
/// under way that would go on with what they have taken from it.
/// </summary>
public sealed class RunningLevel(IGameModesService modes, ModeChange modeChange, IModeSwitch modeSwitch)
{
    public ModeStateMachine? Machine => !modeChange.IsChanging && modes.RunningMachine() is { ActiveState: IRestartableState } machine ? machine : null;

    public bool IsOpen => Machine != null;

    /// <summary>At once: a battle could end while the curtain closes.</summary>
    public void GoToBoss()
    {
        if (IsOpen && modeSwitch.RunningMode != GameMode.Boss)
            modeSwitch.EnterMode(GameMode.Boss);
    }
}
