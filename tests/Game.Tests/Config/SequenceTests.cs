/*
 * Checks which reward stage a sequence gives at each index and which sequence a version selects.
 * Stages are written as letters: the letter's character code travels as LevelNumber and is cast
 * back, so a played sequence can be compared as one string.
 */
using Zorvel.Config;

namespace Zorvel.Tests.Config;

public class SequenceTests
{
    /// <summary>Small letters are unique entries.</summary>
    [Theory]
    [InlineData("ABC", "ABC ABC ABC")]
    [InlineData("AbCDE", "AbCDE ACDEA EACDE ACDEA")]
    [InlineData("uAB", "uAB ABA BAB")]
    [InlineData("AuCvE", "AuCvE ACEAC CEACE")]
    [InlineData("Auvw", "Auvw AAAA AAAA")]
    [InlineData("uv", "uv uv")]
    public void A_sequence_starts_over_without_its_unique_entries(string entries, string played)
    {
        var sequence = new RewardSequence
        {
            Name = "Test",
            StageRewards = [.. entries.Select(letter => new RewardStage
            {
                LevelNumber = letter,
                RewardType = char.IsLower(letter) ? RewardType.Unique : RewardType.Default,
            })],
        };
        var expected = played.Replace(" ", "");

        var actual = Enumerable.Range(0, expected.Length).Select(index => (char)sequence.GetRewardStage(index).LevelNumber);

        Assert.Equal(expected, string.Concat(actual));
    }

    /// <summary>
    /// Version 7 has no entry and falls back to the first one. In debug the other list answers,
    /// even though its only key is 0.
    /// </summary>
    [Theory]
    [InlineData(2, false, "second")]
    [InlineData(7, false, "first")]
    [InlineData(2, true, "testers")]
    public void The_version_chooses_the_sequence(int version, bool isDebug, string expected)
    {
        var list = new RewardSequenceList
        {
            Data = [new(1, new() { Name = "first" }), new(2, new() { Name = "second" })],
            Debug = [new(0, new() { Name = "testers" })],
            IsDebug = isDebug,
        };

        Assert.Equal(expected, list.Current(version).Name);
    }
}
