/*
 * Fills one row of the letter list with title and date, and shows either the notifier or the
 * claimed mark, never both, from the letter's IsClaimed.
 */
using Zorvel.Framework.Ui;
using Zorvel.Progress.Server;

namespace Zorvel.Ui.Mail;

/// <summary>One letter in the list.</summary>
public sealed class MailItemButton : BaseButton
{
    public required Label TitleText { get; init; }

    public required Label DateText { get; init; }

    public required Node Notifier { get; init; }

    public required Node ClaimedObject { get; init; }

    public void Initialize(LetterData letter)
    {
        (TitleText.Text, DateText.Text) = (letter.Title, letter.Date);
        Notifier.SetActive(!letter.IsClaimed);
        ClaimedObject.SetActive(letter.IsClaimed);
    }
}
