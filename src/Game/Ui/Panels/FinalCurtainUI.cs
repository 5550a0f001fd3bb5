using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Panels;

/// <summary>Covers the screen while scenes and levels change.</summary>
public sealed class FinalCurtainUI : BaseWindow
{
    /// <summary>Seen while something is being loaded.</summary>
    public required Node LoadingObject { get; init; }

    /// <summary>Its look on the way to a boss and between his fights.</summary>
    public required Node BossStyleObject { get; init; }

    public void EnableLoading() => LoadingObject.SetActive(true);

    public void DisableLoading() => LoadingObject.SetActive(false);

    protected override void OnAwake()
    {
        base.OnAwake();
        DisableLoading();
    }
}
