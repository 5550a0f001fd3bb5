using Zorvel.Progress;

namespace Zorvel.Ui.Tutorials;

/// <summary>Knows which lessons the player has behind him, and gives them.</summary>
public sealed partial class TutorialService(ITutorialProgress progress)
{
    /// <summary>Only the classic mode has one.</summary>
    public TutorialUIPanel? Overlay { get; set; }

    public bool IsTeaching => Exists(Overlay) && Overlay.IsTeaching;

    /// <summary>Whether a lesson about it could begin now: no other one runs, and the player could press it.</summary>
    public bool CanTeach(Node target) => Exists(Overlay) && !Overlay.IsTeaching && TutorialUIPanel.IsInteractable(target);

    /// <summary>
    /// Darkens all but the lesson's target until the player has pressed it. However it ends, nothing of it is left by then.
    /// It is cancelled when the mode ends.
    /// </summary>
    /// <returns>False if the player closed it, if its target is or went out of reach, or if another lesson runs.</returns>
    public Task<bool> Teach(Lesson lesson) => Exists(Overlay) ? Overlay.Teach(lesson) : Task.FromResult(false);
}
