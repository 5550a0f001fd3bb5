using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>One text of the game settings and the way it is made.</summary>
internal sealed record SettingsMember(string Name, Func<ISheetSource, Task<object?>> Convert)
{
    public static SettingsMember Of<T>(string name, Func<ISheetSource, TableConverter<T>> converter) where T : class =>
        new(name, async sheets => await converter(sheets).GetConfig(ShippedVersion));

    /// <summary>The version of the tables that is shipped.</summary>
    private const int ShippedVersion = 1;
}
