using Zorvel.Framework.Panels;
using Zorvel.Modes;

namespace Zorvel.Ui.Buttons;

public sealed class PauseButtonManager() : PausingPanelButton(PanelName.PausePanel)
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    /// <summary>Once the attempt is decided, its end is on the way and would cover the panel.</summary>
    protected override bool CanOpen => _gameModesService.IsInGameLoopState();
}
