using System.Diagnostics;

namespace Engine.Tests;

/// <summary>
/// A program that a test starts beside itself. However the test ends, this program ends with the thread that started it,
/// so that thread has to stay until then.
/// </summary>
internal static class Companion
{
    public static ProcessStartInfo Of(string program, params IEnumerable<string> arguments)
    {
        var start = OperatingSystem.IsLinux()
            ? new ProcessStartInfo("setpriv", ["--pdeathsig", "KILL", program, .. arguments])
            : new ProcessStartInfo(program, arguments);
        // Else every killed program leaves files for debuggers behind.
        start.Environment["DOTNET_EnableDiagnostics"] = "0";
        return start;
    }
}
