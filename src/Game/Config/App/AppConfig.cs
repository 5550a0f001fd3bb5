using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>Which versions of the game must or may be updated, and the gift for doing so.</summary>
public sealed class AppConfig
{
    public string MinSupportedVersion = "";
    public string[] SoftUpdateVersions = [];
    public int AppUpdateGemsReward;
}

/// <summary>Reads which versions must or may be updated.</summary>
public sealed class AppConverter(ISheetSource sheets)
    : ParameterConverter<AppConfig>(sheets, "App config", SheetConst.GAME_ID, "app-updates.csv", "946224398");
