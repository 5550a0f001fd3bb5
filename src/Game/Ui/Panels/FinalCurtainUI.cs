using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Panels;

/// <summary>Covers the screen while scenes and levels change.</summary>
public sealed class FinalCurtainUI : BaseWindow
{
    /// <summary>Seen while something is being loaded.</summary>
    public required Node LoadingObject { get; init; }

    /// <summary>Its look on the way to a boss and between his fights.</summary>
    public required Node BossStyleObject { get; init; }

    /// <summary>Its look at all other times.</summary>
    public required Node UsualStyleObject { get; init; }

    public void EnableLoading() => LoadingObject.SetActive(true);

    public void DisableLoading() => LoadingObject.SetActive(false);

    /// <summary>Only one look is there at a time: while the curtain fades, they would shine through each other.</summary>
    public void ChooseStyle(bool forBoss)
    {
        BossStyleObject.SetActive(forBoss);
        UsualStyleObject.SetActive(!forBoss);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        DisableLoading();
    }
}
