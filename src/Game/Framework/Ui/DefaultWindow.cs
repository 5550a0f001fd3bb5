namespace Zorvel.Framework.Ui;

/// <summary>A window without a behaviour of its own.</summary>
public sealed class DefaultWindow : BaseWindow;
