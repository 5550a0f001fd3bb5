using Zorvel.Framework.Panels;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The light on a lost battle.</summary>
[Catalog]
public static class DefeatLayout
{
    private static readonly Color Dark = Color.Hex("#1B1233D0");

    public static RectNode DefeatPanel(World world)
    {
        var light = new Spotlight { Color = Dark, IsRayCastTarget = false };
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0, BlocksRayCasts = false },
            new DefeatPanel { ShowDuration = 0.15f, Light = light, Height = 0.6f },
            new RectNode("Light") { light }.Sized(0, 0),
        }.Filling();
    }
}
