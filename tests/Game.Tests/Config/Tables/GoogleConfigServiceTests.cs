/*
 * Checks how a config service picks tables from online sheets and turns their CSV text into typed
 * config objects. Each service test stores a version number under a table's key, runs Initialize
 * against sheets held in memory, then asks Find for the result, which is null for a table that was
 * not loaded. The last test leaves the service out and drives GoogleSheets over the simulated
 * network instead. Storage, log and network belong to one World per test, so versions must be
 * stored before Initialize reads them.
 */
using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Framework.Builds;

namespace Zorvel.Tests.Config.Tables;

public sealed class GoogleConfigServiceTests : IDisposable
{
    /// <summary>
    /// Header shared by the sheets in these tests. Its value column ends in 2, which is why the
    /// tables that should load are stored with version 2.
    /// </summary>
    private const string Parameters = "PARAM_NAME,PARAM_VALUE_2\n";

    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public async Task Only_chosen_tables_of_a_development_build_are_fetched()
    {
        var sheets = new SheetsInMemory(("946224398", Parameters + "AppUpdateGemsReward,5"));
        _world.Storage.Set("cfg_app_cfg_config", 2);

        // Version 2 is already stored at this point, so the environment alone makes the
        // difference: production asks for no sheet even though a table is chosen.
        var production = Service(sheets, BuildEnvironment.Production);
        await production.Initialize();
        Assert.Null(production.Find<AppConfig>());
        Assert.Empty(sheets.Asked);

        var development = Service(sheets, BuildEnvironment.Development);
        await development.Initialize();
        Assert.Equal(5, development.Find<AppConfig>()!.AppUpdateGemsReward);
        Assert.Equal(["946224398"], sheets.Asked);
    }

    [Fact]
    public async Task A_failed_table_keeps_those_before_it()
    {
        var errors = new List<string>();
        _world.Log.Written += line => errors.AddRange(line.Channel == LogChannel.Error ? [line.Text] : []);
        string[] keys = ["cfg_app_cfg_config", "cfg_energy_config", "cfg_shop_param"];
        Array.ForEach(keys, key => _world.Storage.Set(key, 2));

        // The energy sheet, 1411765661, is left out on purpose. The shop sheet is present, yet
        // ShopParam stays null, which shows that loading ends at the first failure instead of
        // skipping over it.
        var service = Service(new SheetsInMemory(("946224398", Parameters), ("1539639780", Parameters)), BuildEnvironment.Development);
        await service.Initialize();

        Assert.NotNull(service.Find<AppConfig>());
        Assert.Null(service.Find<EnergyConfig>());
        Assert.Null(service.Find<ShopParam>());
        Assert.Contains("No sheet 1411765661", Assert.Single(errors));
    }

    [Fact]
    public async Task A_version_that_a_table_lacks_is_not_tried_out()
    {
        // The sheet has a column for version 2 and none for 9, so this table stays null while the
        // fuel table, stored with 2, still loads and gives 3.
        _world.Storage.Set("cfg_weapon_rarity_effect_param_config", 9);
        _world.Storage.Set("cfg_fuel_config", 2);

        var service = Service(
            new SheetsInMemory(("612265532", Parameters + "ShotgunContainer,{}"), ("141913552", Parameters + "FuelForStart,3")),
            BuildEnvironment.Development);
        await service.Initialize();

        Assert.Null(service.Find<WeaponRarityEffectParamConfig>());
        Assert.Equal(3, service.Find<FuelConfig>()!.FuelForStart);
    }

    [Fact]
    public void Sheets_come_from_the_web_by_document_and_number()
    {
        const string address = "https://sheets.example/spreadsheets/d/abc/export?format=csv&gid=";
        _world.Network.Route(address + "12", _ => WebAnswer.Of("A\nseen"));
        _world.Network.Route(address + "13", _ => WebAnswer.Of("no such sheet", 404));
        var sheets = new GoogleSheets(_world.Network, new SpreadsheetConfig { Host = "sheets.example", Documents = { [SheetConst.GAME_ID] = "abc", [SheetConst.SHOP_ID] = "def" } });

        Assert.Equal("seen", Read("12").Result.Rows[0].Text("A"));
        // The exception of a task is an AggregateException, so the message of the failed read sits
        // in its inner one. It joins the status and the body of the answer.
        Assert.Equal("The server answered with status 404.\nno such sheet", Read("13").Exception!.InnerException!.Message);

        Task<Sheet> Read(string sheetId)
        {
            var reading = sheets.Read(new ImportGoogleTableData(SheetConst.GAME_ID, "", sheetId));
            // The answer arrives as the world's frames advance, so they are run here before the
            // caller looks at the result.
            while (!reading.IsCompleted)
                _world.Frame();
            return reading;
        }
    }

    private GoogleConfigService Service(ISheetSource sheets, BuildEnvironment environment) =>
        new(sheets, new BuildEnvironmentConfig { BuildEnvironment = environment }, _world.Storage);
}
