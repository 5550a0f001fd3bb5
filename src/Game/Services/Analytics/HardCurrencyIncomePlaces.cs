/*
 * Fixed texts that name gem sources; HardIncome sends its place unchanged in every mode.
 */
namespace Zorvel.Services.Analytics;

/// <summary>Where gems come from.</summary>
public static class HardCurrencyIncomePlaces
{
    public const string DailyQuestReward = "daily_quest_reward";
    public const string AfterLevelReward = "after_level";
    public const string MailReward = "mail_reward";
}
