using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Buttons;

public sealed class PauseButtonManager() : PausingPanelButton(PanelName.PausePanel);
