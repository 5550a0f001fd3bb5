/*
 * Opens the settings and then the name editor above them, and closes both again with the escape
 * key alone.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Meta.Profile;

namespace Zorvel.Content.Tests.Ui;

public sealed class EscapeKeyTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_press_goes_back_by_one_window_and_a_text_that_is_written_comes_first()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.LoseAttempt();
        _game.Play(3);
        _game.Tap("settings");
        _game.Play(0.5f);
        _game.Tap("Edit name");
        _game.Play(0.5f);
        var windows = (_game.Panel<InputUsernamePopUp>(), _game.Panel<SettingsPanel>());

        // The first press only ends the writing, so both windows stay; the second closes the name
        // editor and the third the settings.
        Assert.Equal((true, true), Press());
        Assert.Equal((false, true), Press());
        Assert.Equal((false, false), Press());

        (bool, bool) Press()
        {
            Escape();
            return (windows.Item1.IsShown, windows.Item2.IsShown);
        }
    }

    private void Escape()
    {
        _game.Hand.Key(Keys.Escape);
        // Gives a window time to hide before IsShown is read.
        _game.Play(0.5f);
    }
}
