/*
 * Types a text out letter by letter, with a moving mouth and a recurring sound. Say resets the
 * count and starts typing, Update uncovers one more letter per call, and SetAllTextVisible ends
 * it, whether Update has reached the last letter or a caller cuts it short.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Tutorials;

/// <summary>One way to place the narrator and her bubble. She talks for as long as her words come, a letter each frame, also in a pause.</summary>
public sealed class NarrativeTutorialItem : UiComponent, IUpdate
{
    public const string TalkClip = "talk";
    public const string SmileClip = "smile";

    private const int LettersInSyllable = 8;

    [Inject] private readonly IAudioService _audioService = null!;

    private bool _hasTapToContinue;

    public required Label Text { get; init; }

    public required Node TapToContinue { get; init; }

    public required ClipPlayer Mouth { get; init; }

    public bool IsTyping { get; private set; }

    public void Say(string text, bool hasTapToContinue)
    {
        Node.SetActive(true);
        (Text.Text, Text.VisibleCharacters) = (text, 0);
        (IsTyping, _hasTapToContinue) = (true, hasTapToContinue);
        TapToContinue.SetActive(false);
        Mouth.Play(TalkClip);
    }

    public void SetAllTextVisible()
    {
        // A repeated call does nothing, so the smile does not start again when she is hidden after
        // her last letter.
        if (!IsTyping)
            return;
        (IsTyping, Text.VisibleCharacters) = (false, Text.Length);
        TapToContinue.SetActive(_hasTapToContinue);
        Mouth.Play(SmileClip);
    }

    public void Update()
    {
        if (!IsTyping)
            return;
        // Tested before the letter is added, so the sound comes at 0, 8, 16 and so on. An empty
        // text still gets one, then ends in the same call.
        if (Text.VisibleCharacters % LettersInSyllable == 0)
            _audioService.PlaySound(UISoundType.NarratorSyllable);
        if (++Text.VisibleCharacters >= Text.Length)
            SetAllTextVisible();
    }
}
