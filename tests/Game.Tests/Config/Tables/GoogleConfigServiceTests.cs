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
        world.Log.Written += line => errors.AddRange(line.Level == LogLevel.Error ? [line.Text] : []);
        var sheets = new SheetsInMemory(("946224398", Parameters), ("1539639780", Parameters));

        var service = new GoogleConfigService(sheets, isDevelopment: true, _ => 2);
        await service.Initialize();

        Assert.NotNull(service.AppConfig);
        Assert.Null(service.EnergyConfig);
        Assert.Null(service.ShopParam);
        Assert.Equal(["No sheet 1411765661"], errors);
    }

    [Fact]
    public async Task Sheets_are_asked_for_by_document_and_number()
    {
        var web = new AnsweringWeb();
        var sheets = new GoogleSheets(web, "sheets.example", new Dictionary<string, string> { [SheetConst.GAME_ID] = "abc" });

        await sheets.Read(new ImportGoogleTableData(SheetConst.GAME_ID, "12"));

        Assert.Equal("https://sheets.example/spreadsheets/d/abc/export?format=csv&gid=12", web.Asked?.ToString());
    }

    private sealed class AnsweringWeb : IWebTexts
    {
        public Uri? Asked { get; private set; }

        public Task<string> Get(Uri address)
        {
            Asked = address;
            return Task.FromResult("A\n1");
        }
    }
}
