namespace Zorvel.Framework.Ui;

/// <summary>A button without a behaviour of its own.</summary>
public sealed class DefaultButton : BaseButton;
