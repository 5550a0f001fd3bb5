using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Panels;

/// <summary>Covers the screen while scenes change.</summary>
public sealed class FinalCurtainUI : BaseWindow;
