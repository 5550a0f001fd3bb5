using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;

namespace Zorvel.Content.Templates;

/// <summary>What exists once in the application.</summary>
[Catalog]
public static class Basics
{
    /// <summary>The rig follows the tower; the camera on it shakes.</summary>
    public static Node Camera(World world) => new() { new Node("View") { new CameraView { Background = Color.Hex(Kit.Plum) } } };

    public static Node UIRoot(World world) => new RectNode { new Canvas { Order = (int)PanelLayer.Effects } };
}
