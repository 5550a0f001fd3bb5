using System.Globalization;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Progress.Server;

namespace Zorvel.Services;

/// <summary>Asks the player to update the game when its version is too old or a better one is recommended.</summary>
public sealed class AppService(
    World world,
    IConfigService configService,
    ICommonProgress commonProgress,
    LocalLetterService localLetterService,
    ILocalization localization,
    IAppUpdateQuestion question)
{
    public const string LETTER_NEW_VERSION_ID = "LETTER_NEW_VERSION";

    /// <summary>Completes when nothing is to be asked, or the player has answered.</summary>
    public async Task CheckNewVersion()
    {
        var config = configService.AppConfig;
        var current = world.Device.AppVersion;
        var isForced = CheckForceUpdate(current, config.MinSupportedVersion);
        var isSoft = config.SoftUpdateVersions.Contains(current);
        Log.App.Debug("Current version: {0} | Force version: {1} | Force update: {2}", current, config.MinSupportedVersion, isForced);
        Log.App.Debug("Current version: {0} | Soft version: {1} | Soft update: {2}", current, isSoft ? current : "0.0.0", isSoft);

        if (isForced || (isSoft && commonProgress.Model.SoftAppVersion != current))
            await Ask(isForced);
    }

    /// <summary>Writes the letter with the gift for updating.</summary>
    public void CreateNewVersionLetter()
    {
        var gift = new CurrencyReward { CurrencyType = CurrencyType.HardCurrency, Count = configService.AppConfig.AppUpdateGemsReward };
        localLetterService.AddLetterReward(
            LETTER_NEW_VERSION_ID,
            new RewardData { CurrencyRewards = [gift] },
            localization.Localize(Localization.App.UPDATE_1),
            localization.Localize(Localization.App.UPDATE_2));
    }

    /// <summary>
    /// The first part that differs decides. Versions of different length force nothing, nor does one that has something else
    /// than a number before it has turned out to be older.
    /// </summary>
    public static bool CheckForceUpdate(string currentVersion, string? minSupportedVersion)
    {
        var (current, minimum) = (currentVersion.Split('.'), (minSupportedVersion ?? "").Split('.'));
        try
        {
            return current.Length == minimum.Length
                && current.Zip(minimum, static (own, needed) => int.Parse(own, CultureInfo.InvariantCulture).CompareTo(int.Parse(needed, CultureInfo.InvariantCulture)))
                    .FirstOrDefault(static order => order != 0) < 0;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Log.App.Error($"Failed check update: => {error.Message}");
            return false;
        }
    }

    private async Task Ask(bool isForced)
    {
        if (!question.CanAsk)
            return;
        if (!isForced)
        {
            commonProgress.Model.SoftAppVersion = world.Device.AppVersion;
            commonProgress.SaveData(true);
        }
        var isUpdating = await question.Ask(isForced);
        localLetterService.RemoveLetter(LETTER_NEW_VERSION_ID);
        if (isUpdating)
            CreateNewVersionLetter();
    }
}

/// <summary>Shows the update window over the loading screen.</summary>
public interface IAppUpdateQuestion
{
    /// <summary>Whether there is still a loading screen that can carry the window.</summary>
    bool CanAsk { get; }

    /// <summary>Completes with the answer: true just before the game is left for the store, false when the window is closed.</summary>
    /// <param name="isForced">The player cannot close the window.</param>
    Task<bool> Ask(bool isForced);
}
