namespace Zorvel.Content.Ui;

/// <summary>What a button promises, told by its colour.</summary>
public enum ButtonLook
{
    Go,
    Upgrade,
    Video,
    Plain,
    Locked,
    Close,
}
