using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the avatars of the player's profile.</summary>
internal static class PlayerTables
{
    public static AvatarConfig ReadAvatars(ITableFiles files) =>
        new(files.Open("player/avatars.csv").Read(row =>
            new AvatarData(row.Text("ID"), row.Bool("FREE"), row.Text("PICTURE"))));
}
