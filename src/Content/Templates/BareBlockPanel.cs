using Zorvel.Gameplay.Towers;
using Zorvel.Ui;

namespace Zorvel.Content.Templates;

/// <summary>Holds the place of the buttons that are not made yet.</summary>
public sealed class BareBlockPanel : BaseBlockCustomizationPanel
{
    public override void Init(int index, Block block, bool weaponChosen, bool playAnimation)
    {
    }

    public override void Refresh()
    {
    }
}
