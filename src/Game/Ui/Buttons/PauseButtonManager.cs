using Zorvel.Framework.Panels;
using Zorvel.Modes;

namespace Zorvel.Ui.Buttons;

/// <summary>Pauses the battle, also when the player turns to another program.</summary>
public sealed class PauseButtonManager() : PausingPanelButton(PanelName.PausePanel)
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    /// <summary>Once the attempt is decided, its end is on the way and would cover the panel.</summary>
    protected override bool CanOpen => _gameModesService.IsInGameLoopState();

    protected override void OnStart()
    {
        base.OnStart();
        World.Screen.LostFocus += PauseIfPossible;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        World.Screen.LostFocus -= PauseIfPossible;
    }

    private void PauseIfPossible()
    {
        if (DefaultButton.Button.IsWithinReach)
            DefaultButton.InvokeClick();
    }
}
