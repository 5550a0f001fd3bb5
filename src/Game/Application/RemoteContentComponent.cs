/*
 * Prepares the asset system and brings its catalogs up to date, in two separate calls that both
 * work on World.Assets. Neither hands back a result, so a caller learns of a caught failure only
 * from the log. Catalogs are fetched only when the network check succeeds and at least one update
 * is reported.
 */
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Vexo;

namespace Zorvel.Application;

/// <summary>Makes assets ready to be loaded, with the newest catalogs if there is a connection. Trouble never stops the start.</summary>
public sealed class RemoteContentComponent : Component
{
    public async Task Initialize()
    {
        try
        {
            await World.Assets.Initialize();
            Log.Assets.Info("[Entry] Assets are ready");
        }
        catch (Exception error)
        {
            // The error ends here, so whoever awaits this call goes on with the start.
            Log.Assets.Error("[Entry] Assets failed to get ready", error);
        }
    }

    public async Task CheckCatalogs()
    {
        if (!await NetworkConnection.CheckNetworkAvailable(VexoKitApp.Instance.RuntimeEndpoint))
            return;
        try
        {
            var catalogs = await World.Assets.CheckForCatalogUpdates();
            if (catalogs.Count == 0)
            {
                Log.Assets.Info("[Entry] Cached catalogs are used");
                return;
            }
            await World.Assets.UpdateCatalogs(catalogs);
            Log.Assets.Info("[Entry] Load remote catalogs: {0}", catalogs.Count);
        }
        catch (Exception error)
        {
            Log.Assets.Error($"[Entry] {error.Message}");
        }
    }
}
