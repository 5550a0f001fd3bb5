namespace Zorvel.Ui.Tutorials;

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
