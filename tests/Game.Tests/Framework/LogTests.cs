/*
 * Checks how log calls become lines: their level and category tags, their channel, the filter per
 * category and the World that receives them. The static Log writes to the current World, and the
 * test collects what that World's log reports as "channel text".
 */
using Zorvel.Framework.Logging;

namespace Zorvel.Tests.Framework;

public sealed class LogTests : IDisposable
{
    private readonly World _world = new();
    private readonly List<string> _lines = [];

    public LogTests() => _world.Log.Written += line => _lines.Add($"{line.Channel} {line.Text}");

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_line_names_its_level_and_category_and_goes_to_the_channel_of_its_level()
    {
        // Without arguments the text is not treated as a format, so its braces survive.
        Log.Config.Verbose("{braces} stay");
        Log.Shop.Info("{0} of {1:0.0}", "gems", 2.5f);
        Log.Ads.Warn("slow");
        Log.Config.Error("Broken", new FormatException("no number"));
        // Fatal gets an exception and no message, which leaves two spaces after the category in
        // the expected line.
        Log.App.Fatal(new FormatException("no number"));

        Assert.Equal(
            [
                "Info [Verbose] [Config] {braces} stay",
                "Info [Info] [Shop] gems of 2.5",
                "Warning [Warn] [Ads] slow",
                "Error [Error] [Config] Broken System.FormatException: no number",
                "Error [Fatal] [App]  System.FormatException: no number",
            ],
            _lines);
    }

    [Fact]
    public void A_category_writes_from_its_least_level_on()
    {
        // Shop is listed twice and its first entry, Warn, wins, so Info is hidden. None silences
        // even Fatal, and Config, which has no entry, writes from Verbose on.
        _world.Resources.Add("Logging/LoggingConfig", () => new LoggingConfig
        {
            Data = [new("Shop", LogLevel.Warn), new("Shop", LogLevel.Verbose), new("Ads", LogLevel.None)],
        });

        Log.Shop.Info("hidden");
        Log.Shop.Warn("shown");
        Log.Ads.Fatal(new FormatException());
        Log.Config.Verbose("shown");

        Assert.Equal(["Warning [Warn] [Shop] shown", "Info [Verbose] [Config] shown"], _lines);
    }

    [Fact]
    public void Each_game_has_a_log_of_its_own()
    {
        using (new World())
            Log.App.Info("elsewhere");
        // The inner World was current until it was disposed, so this one must be entered again.
        // The line is then written from a pool thread and must still reach it.
        _world.Enter();
        Task.Run(() => Log.App.Info("here")).Wait();

        Assert.Equal(["Info [Info] [App] here"], _lines);
    }
}
