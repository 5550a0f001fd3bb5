using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Buttons;

public sealed class SettingButtonsManager() : PausingPanelButton(PanelName.SettingsPanel);
