using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Services;

namespace Zorvel.Ui.Panels;

/// <summary>Leaves the running mode for another one, behind the curtain. The other one opens it when it is ready.</summary>
public sealed class ModeChange(IModeSwitch modeSwitch, IPanelService panelService)
{
    public bool IsChanging { get; private set; }

    public async Task To(GameMode mode)
    {
        if (IsChanging || modeSwitch.RunningMode == mode)
            return;
        IsChanging = true;
        try
        {
            var curtain = await panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
            curtain.ChooseStyle(forBoss: mode == GameMode.Boss);
            await curtain.ShowAsync();
            modeSwitch.EnterMode(mode);
        }
        finally
        {
            IsChanging = false;
        }
    }
}
