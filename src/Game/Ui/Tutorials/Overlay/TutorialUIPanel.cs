/*
 * Runs one lesson at a time over the game. Teach waits until no popup covers the target, shows the
 * layer, waits for the target to be usable, and lifts it above the dark. Lead then polls until the
 * lesson is done or left, while Present has set up the light, the narrator and the cross. Teach's
 * result is true only for a lesson that was done. Each stage undoes its own work in a finally or
 * using block, so cancellation through DestroyToken cleans up too.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Tutorials;

/// <summary>The dark layer of a lesson. It takes every tap but those on the one target above it, and its cross lets the player out.</summary>
public sealed class TutorialUIPanel : BaseWindow, IPointerDown
{
    /// <summary>Seconds for a target whose page or popup is still coming.</summary>
    private const float Patience = 0.6f;

    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly IClickSound _clickSound = null!;

    public required NarrativeTutorialPanel NarrativeTutorial { get; init; }

    public required TutorialObject Hint { get; init; }

    public BaseButton CloseButton => CloseButtons[0];

    public bool IsTeaching { get; private set; }

    /// <summary>
    /// A node without a BaseButton only has to be seen. Null or destroyed nodes give false.
    /// </summary>
    public static bool IsInteractable(Node? node) =>
        Exists(node) && (node.Get<BaseButton>()?.IsVisibleAndInteractable ?? BaseButton.IsSeen(node));

    /// <inheritdoc cref="TutorialService.Teach"/>
    public async Task<bool> Teach(Lesson lesson)
    {
        // A second lesson is refused, not queued; the caller gets false at once.
        if (IsTeaching)
        {
            Log.Tutorial.Info("currentTutorialObject != null");
            return false;
        }
        IsTeaching = true;
        try
        {
            await World.Waits.While(() => IsBehindPopup(lesson.Target), DestroyToken);
            Show();
            if (lesson.PausesGame)
                GamePause.Take();
            var isDone = await WaitForTarget(lesson) && await Lift(lesson);
            World.Events.Add("Lesson", isDone ? "done" : "left", lesson.Target.Name);
            // A double click takes the step once.
            World.PointerEvents.ForgetPressed();
            // Hidden before the applause, so the player sees the game again, while IsTeaching
            // stays true and keeps the next lesson from starting.
            Hide();
            if (isDone && lesson.Applause > 0)
                await World.Waits.RealSeconds(lesson.Applause, DestroyToken);
            return isDone;
        }
        finally
        {
            // After a normal end the layer is already hidden; the check below serves cancellation
            // and exceptions, where it may still be up or already be destroyed.
            IsTeaching = false;
            if (!IsGone && IsShown)
                Hide();
        }
    }

    /// <summary>Who presses the dark is shown once more what to press.</summary>
    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        // Without the hand there is nothing to beckon with, as while a bubble still has to be
        // tapped away.
        if (!Hint.Hand.ActiveSelf)
            return;
        _clickSound.PlayClick(UISoundType.LockedElement);
        Hint.Beckon();
    }

    protected override void OnHiding()
    {
        base.OnHiding();
        Hint.Hide();
        NarrativeTutorial.Hide();
        CloseButton.HideImmediately();
    }

    /// <summary>
    /// Buttons must hold at least one node. The first is the one that is lit and checked here;
    /// clicks on the others count as well.
    /// </summary>
    private static bool IsInReach(Lesson lesson) => IsInteractable(lesson.Target) && IsInteractable(lesson.Buttons[0]);

    /// <summary>The step before may have brought one, such as that of a new rank; the player deals with it first.</summary>
    private bool IsBehindPopup(Node target) =>
        Exists(target)
        && World.PointerEvents.Find(((RectNode)target).WorldBounds.Center)?.GetInParents<IDComponent>() is { } panel
        && panel.Get<Canvas>() is { Order: >= (int)PanelLayer.Popup }
        && panel != target.GetInParents<IDComponent>();

    private async Task<bool> WaitForTarget(Lesson lesson)
    {
        // Real time, so the wait also ends while the game is paused. The state is read once more
        // afterwards, since the wait may have ended by the deadline.
        var end = World.Clock.RealTime + Patience;
        await World.Waits.Until(() => IsReady() || World.Clock.RealTime > end, DestroyToken);
        return IsReady();

        // The lift of the step before ends with its frame.
        bool IsReady() => IsInReach(lesson) && lesson.Target.Get<TutorialLabel>() == null;
    }

    private async Task<bool> Lift(Lesson lesson)
    {
        // Subscribed before the lift, and disposed on each way out, including the early return
        // below.
        using var clicks = new TutorialButtonClickObserver(lesson.Buttons);
        if (TutorialLabel.Lift(lesson.Target) is not { } label)
            return false;
        // A lifted popup would have two crosses, one of which leaves the lesson.
        var ownCrosses = lesson.Target.GetInParents<BaseWindow>()?.CloseButtons ?? [];
        ownCrosses.ForEach(static cross => cross.HideImmediately());
        try
        {
            World.Events.Add("Lesson", "lifts", lesson.Target.Name);
            return await Lead(lesson, clicks);
        }
        finally
        {
            // Runs for a finished, a left and a cancelled lesson alike, so the target does not
            // stay above the dark layer.
            label.DestroyTutorialCanvas();
            ownCrosses.ForEach(static cross => cross.ShowImmediately());
        }
    }

    private async Task<bool> Lead(Lesson lesson, TutorialButtonClickObserver clicks)
    {
        var bubbleTap = Present(lesson);
        bool? isDone = null;
        // Null means keep waiting; true or false ends the lesson.
        await World.Waits.Until(() => (isDone = Outcome()) != null, DestroyToken);
        return isDone!.Value;

        bool? Outcome()
        {
            // Checked before reach, because the click itself may close the target's page, which
            // would otherwise count as leaving. If Until is not yet true, the click stays
            // remembered and Until is asked again on the next poll.
            if (clicks.WasClicked && (lesson.Until?.Invoke() ?? true))
                return true;
            if (!IsShown || !IsInReach(lesson))
                return false;
            // Here the bubble's disappearance completes the lesson without a click on the target,
            // and the hand never comes.
            if (bubbleTap == BubbleTap.EndsLesson)
                return NarrativeTutorial.IsShown ? null : true;
            // The hand comes at once if the bubble takes no tap, otherwise only after the bubble
            // has gone.
            if (bubbleTap == BubbleTap.Nothing || !NarrativeTutorial.IsShown)
                Hint.Show();
            return null;
        }
    }

    private BubbleTap Present(Lesson lesson)
    {
        var speaks = lesson.Says != TutorialState.None && _configService.NarrativeTutorialEnabled;
        // With the narrator silent there is no bubble to tap, so even a lesson that would end with
        // her needs a click on its button.
        var bubbleTap = speaks ? lesson.BubbleTap : BubbleTap.Nothing;
        Hint.ShowOnlyLightFrame((RectNode)lesson.Buttons[0]);
        if (speaks)
            NarrativeTutorial.Say(lesson.Says, ((RectNode)lesson.Target).WorldBounds.Union(Hint.HandBounds), closable: bubbleTap != BubbleTap.Nothing, lesson.Crouches);
        // A lesson that ends with the bubble gets no cross, since tapping her away already ends
        // it.
        if (bubbleTap != BubbleTap.EndsLesson)
            CloseButton.Show();
        return bubbleTap;
    }
}

/// <summary>Notices a click on one of some buttons, which do what they always do, until it is disposed.</summary>
internal sealed class TutorialButtonClickObserver : IDisposable
{
    /// <summary>
    /// One unsubscription per button, each holding the very button it was made for.
    /// </summary>
    private readonly List<Action> _partings = [];

    public TutorialButtonClickObserver(IEnumerable<Node> buttons)
    {
        foreach (var node in buttons)
        {
            // BaseButton goes first; only a node without one is watched through its plain Button.
            if (node.Get<BaseButton>() is { } button)
            {
                button.OnClicked += Notice;
                _partings.Add(() => button.OnClicked -= Notice);
            }
            else
            {
                var plain = node.Need<Button>();
                plain.Clicked += Notice;
                _partings.Add(() => plain.Clicked -= Notice);
            }
        }
    }

    public bool WasClicked { get; private set; }

    public void Dispose() => _partings.ForEach(static part => part());

    private void Notice() => WasClicked = true;
}
