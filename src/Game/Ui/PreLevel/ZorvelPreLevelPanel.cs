using Zorvel.Framework.Ui;

namespace Zorvel.Ui.PreLevel;

/// <summary>The home screen between two battles.</summary>
public sealed class ZorvelPreLevelPanel : BaseWindow
{
    public required StartButton StartButton { get; init; }
}
