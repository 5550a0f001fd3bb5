/*
 * Starts the game as its own process with Mesa told to report OpenGL 2.1, and checks that it ends
 * with a readable message and exit code 1.
 */
using System.Diagnostics;
using Engine.Tests.Core;

namespace Engine.Tests.Graphics;

public sealed class DriverTests
{
    [Fact]
    public void A_driver_that_is_too_old_ends_the_program_with_a_word()
    {
        using var screen = new VirtualScreen(EndlessGame.Width, EndlessGame.Height);
        var start = Companion.Of("dotnet", typeof(EndlessGame).Assembly.Location, nameof(EndlessGame), "");
        (start.Environment["DISPLAY"], start.Environment["MESA_GL_VERSION_OVERRIDE"]) = (screen.Display, "2.1");
        start.RedirectStandardError = true;
        using var game = Process.Start(start)!;

        // Reading to the end before waiting keeps a full pipe from blocking the game.
        Assert.EndsWith("the graphics driver must know OpenGL 3.3.\n", game.StandardError.ReadToEnd());
        game.WaitForExit();
        Assert.Equal(1, game.ExitCode);
    }
}
