using Zorvel.Data;

namespace Zorvel.Ui.Tutorials;

/// <summary>One step of a tutorial: a thing that stays bright, and a button that the player is to press.</summary>
/// <param name="Target">A part of the interface without a canvas of its own.</param>
/// <param name="Buttons">Those within the target that end the step; the hand is on the first. Without any, the target is the button.</param>
public sealed record Lesson(Node Target, params IReadOnlyList<Node> Buttons)
{
    /// <summary>What the narrator says to it, where she is switched on.</summary>
    public TutorialState Says { get; init; }

    /// <summary>Where she speaks of a picture that fills the screen: she is small then, and keeps next to the target.</summary>
    public bool Crouches { get; init; }

    public BubbleTap BubbleTap { get; init; }

    public bool PausesGame { get; init; }

    /// <summary>Seconds in which the player sees in full light what his press has brought, before the next step darkens it.</summary>
    public float Applause { get; init; }

    /// <summary>For a button that is to be pressed again and again: the step goes on until this holds.</summary>
    public Func<bool>? Until { get; init; }

    internal IReadOnlyList<Node> Buttons { get; } = Buttons.Count > 0 ? Buttons : [Target];
}

/// <summary>What a tap beside a lesson's target does once the narrator has spoken.</summary>
public enum BubbleTap
{
    /// <summary>She stays, and the hand is there from the start.</summary>
    Nothing,

    /// <summary>She leaves, and the hand comes.</summary>
    ShowsHand,

    /// <summary>The lesson is done, since it only shows something; it has neither hand nor cross.</summary>
    EndsLesson,
}
