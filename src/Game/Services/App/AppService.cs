/*
 * Compares the running version with the configured ones, asks the player to update if needed, and
 * leaves a gift letter when the player agrees. CheckNewVersion decides whether to ask, and Ask
 * shows the window and handles the answer.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Progress.Server;

namespace Zorvel.Services.App;

public sealed class AppService(
    World world,
    IConfigService configService,
    ICommonProgress commonProgress,
    ILocalLetterService localLetterService,
    ILocalization localization,
    IAppUpdateQuestion question) : IAppService
{
    public const string LETTER_NEW_VERSION_ID = "LETTER_NEW_VERSION";

    public async Task CheckNewVersion()
    {
        var config = configService.AppConfig;
        var current = world.Device.AppVersion;
        var isForced = CheckForceUpdate(current, config.MinSupportedVersion);
        var isSoft = config.SoftUpdateVersions.Contains(current);
        Log.App.Debug("Current version: {0} | Force version: {1} | Force update: {2}", current, config.MinSupportedVersion, isForced);
        Log.App.Debug("Current version: {0} | Soft version: {1} | Soft update: {2}", current, isSoft ? current : "0.0.0", isSoft);

        // A forced update asks at every check, a recommended one only if this version was not
        // asked about before.
        if (isForced || (isSoft && commonProgress.Model.SoftAppVersion != current))
            await Ask(isForced);
    }

    public void CreateNewVersionLetter()
    {
        var gift = new CurrencyReward { CurrencyType = CurrencyType.HardCurrency, Count = configService.AppConfig.AppUpdateGemsReward };
        localLetterService.AddLetterReward(
            LETTER_NEW_VERSION_ID,
            new RewardData { CurrencyRewards = [gift] },
            localization.Localize("ui/app/03"),
            localization.Localize("ui/app/04"));
    }

    /// <summary>The first part that differs decides. Versions of different length, or without numbers, force nothing.</summary>
    public static bool CheckForceUpdate(string currentVersion, string minSupportedVersion)
    {
        try
        {
            var current = currentVersion.Split('.').Select(int.Parse).ToList();
            var minimum = minSupportedVersion.Split('.').Select(int.Parse).ToList();
            // Equal versions find no differing pair and yield the default (0, 0), which is not
            // less. For "1.4.0" against "1.10.0" the pair (4, 10) decides, so the update is
            // forced; as text, "4" would sort after "10".
            return current.Count == minimum.Count
                && current.Zip(minimum).FirstOrDefault(part => part.First != part.Second) is var (own, needed)
                && own < needed;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Log.App.Error($"Failed check update: => {error.Message}");
            return false;
        }
    }

    private async Task Ask(bool isForced)
    {
        // Leaves before the version is remembered, so a later check can still ask.
        if (!question.CanAsk)
            return;
        if (!isForced)
        {
            // Saved before the window opens, so closing the game while it is shown does not bring
            // the question back for this version.
            commonProgress.Model.SoftAppVersion = world.Device.AppVersion;
            commonProgress.SaveData(true);
        }
        var isUpdating = await question.Ask(isForced);
        // Removing first keeps a repeated update from piling up letters; after a refusal no letter
        // remains.
        localLetterService.RemoveLetter(LETTER_NEW_VERSION_ID);
        if (isUpdating)
            CreateNewVersionLetter();
    }
}
