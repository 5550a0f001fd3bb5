using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Tests.Framework.Panels;

/// <summary>Two panels: the template of one stays, that of the other comes and goes.</summary>
[Catalog]
public static class TestPanels
{
    public static RectNode SettingsPanel(World world) => new() { new IDComponent(), new DefaultWindow() };

    public static RectNode MailPanel(World world) => new() { new IDComponent(), new MailWindow() };

    public sealed class MailWindow : BaseWindow;
}
