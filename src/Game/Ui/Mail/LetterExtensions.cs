/*
 * Reads a letter from its Letter part first and falls back to LetterCustom, value by value, so a
 * null title in the first still lets the second supply one.
 */
using Zorvel.Progress.Server;

namespace Zorvel.Ui.Mail;

/// <summary>What is read of a letter, whoever wrote it.</summary>
internal static class LetterExtensions
{
    extension(LetterData letter)
    {
        public string Title => letter.Letter?.Title ?? letter.LetterCustom?.Title ?? "";

        public string Description => letter.Letter?.Description ?? letter.LetterCustom?.Description ?? "";

        // Without a creation time in either part this gives an empty text.
        public string Date => $"{letter.Letter?.CreatedAt ?? letter.LetterCustom?.CreatedAt:M.d.yyyy}";

        // Either flag is enough, but only where Letter is set; without it the result is false,
        // whatever letter.Claimed says.
        public bool IsClaimed => letter.Letter is { } sent && (sent.Claimed || letter.Claimed);
    }
}
