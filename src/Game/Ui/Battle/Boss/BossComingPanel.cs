using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <summary>The banner that warns of the level's boss. Its clip brings it and takes it away, and taps pass through it.</summary>
public sealed class BossComingPanel : BaseWindow
{
    public const string Clip = "boss coming";

    public required ClipPlayer Anim { get; init; }

    public required Image Face { get; init; }

    public override void Show(Action? callback = null)
    {
        Anim.Play(Clip);
        World.Events.Add(Node.Name, "shown");
        callback?.Invoke();
    }
}
