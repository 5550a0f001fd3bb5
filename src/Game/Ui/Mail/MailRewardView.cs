/*
 * Shows one gift of a letter as a picture with an optional count.
 */
using System.Globalization;
using Zorvel.Progress.Server;

namespace Zorvel.Ui.Mail;

/// <summary>One thing that a letter carries.</summary>
public sealed class MailRewardView : UiComponent
{
    public required Image Icon { get; init; }

    /// <summary>For freedom from ads, whose picture fills the field.</summary>
    public required Image FullSpaceIcon { get; init; }

    public required Label CountText { get; init; }

    public void Initialize(CollectablesData collectable, Sprite? picture)
    {
        // NoAds takes the full-space image and other types the plain one; the unused image is
        // disabled, and a null picture disables both.
        var (shown, hidden) = collectable.Type == CollectableType.NoAds ? (FullSpaceIcon, Icon) : (Icon, FullSpaceIcon);
        (shown.Sprite, shown.Enabled, hidden.Enabled) = (picture, picture != null, false);
        // Zero or less gives an empty label instead of a number.
        CountText.Text = collectable.Count > 0 ? collectable.Count.ToString(CultureInfo.InvariantCulture) : "";
    }
}
