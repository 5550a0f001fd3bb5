using Zorvel.Config.Tables;

namespace Zorvel.Tests.Config.Tables;

public class GoogleConfigServiceTests
{
    private const string Parameters = "PARAM_NAME,PARAM_VALUE_2\n";

    [Fact]
    public async Task Only_chosen_tables_of_a_development_build_are_fetched()
    {
        var sheets = new SheetsInMemory(("946224398", Parameters + "AppUpdateGemsReward,5"));
        int Version(string key) => key == "cfg_app_cfg_config" ? 2 : -1;

        var production = new GoogleConfigService(sheets, isDevelopment: false, Version);
        await production.Initialize();
        Assert.Null(production.AppConfig);
        Assert.Empty(sheets.Asked);

        var development = new GoogleConfigService(sheets, isDevelopment: true, Version);
        await development.Initialize();
        Assert.Equal(5, development.AppConfig!.AppUpdateGemsReward);
        Assert.Equal(["946224398"], sheets.Asked);
    }

    [Fact]
    public async Task A_failed_table_keeps_those_before_it()
    {
        using var world = new World();
        var errors = new List<string>();
        world.Log.Written += line => errors.AddRange(line.Channel == LogChannel.Error ? [line.Text] : []);
        var sheets = new SheetsInMemory(("946224398", Parameters), ("1539639780", Parameters));

        var service = new GoogleConfigService(sheets, isDevelopment: true, _ => 2);
        await service.Initialize();

        Assert.NotNull(service.AppConfig);
        Assert.Null(service.EnergyConfig);
        Assert.Null(service.ShopParam);
        Assert.Equal(["No sheet 1411765661"], errors);
    }

    [Fact]
    public void Sheets_come_from_the_web_by_document_and_number()
    {
        using var world = new World();
        const string address = "https://sheets.example/spreadsheets/d/abc/export?format=csv&gid=";
        world.Network.Route(address + "12", _ => WebAnswer.Of("A\nseen"));
        world.Network.Route(address + "13", _ => WebAnswer.Of("no such sheet", 404));
        var sheets = new GoogleSheets(world.Network, "sheets.example", new Dictionary<string, string> { [SheetConst.GAME_ID] = "abc" });

        Assert.Equal("seen", Read("12").Result.Rows[0].Text("A"));
        Assert.Equal("The server answered with status 404.\nno such sheet", Read("13").Exception!.InnerException!.Message);

        Task<Sheet> Read(string sheetId)
        {
            var reading = sheets.Read(new ImportGoogleTableData(SheetConst.GAME_ID, sheetId));
            while (!reading.IsCompleted)
                world.Frame();
            return reading;
        }
    }
}
