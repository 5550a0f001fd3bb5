using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Hears what Windows tells the game's window before the window library does: that one says nothing of the session's end, and of the
/// button only how it stands after all that happened since the last poll.
/// </summary>
internal sealed partial class WindowMessages : IDisposable
{
    private const int ProcedureOfWindow = -4;
    private const uint SessionEnds = 0x16;
    private const uint LeftButtonDown = 0x201;
    private const uint LeftButtonUp = 0x202;

    private readonly Action<Vector2, bool> _tellClick;
    private readonly Action _endGame;
    private readonly Procedure? _own;
    private readonly nint _window;
    private readonly nint _next;

    /// <param name="tellClick">Gets each change of the left button, in pixels from the upper left corner.</param>
    /// <param name="endGame">Has to save all: the program may be ended as soon as it returns.</param>
    public unsafe WindowMessages(Action<Vector2, bool> tellClick, Action endGame)
    {
        (_tellClick, _endGame) = (tellClick, endGame);
        if (!OperatingSystem.IsWindows())
            return;
        _window = (nint)Raylib.GetWindowHandle();
        _next = SetWindowLongPtrW(_window, ProcedureOfWindow, Marshal.GetFunctionPointerForDelegate(_own = Hear));
    }

    private delegate nint Procedure(nint window, uint message, nint first, nint second);

    public void Dispose()
    {
        if (_own != null)
            SetWindowLongPtrW(_window, ProcedureOfWindow, _next);
    }

    private nint Hear(nint window, uint message, nint first, nint second)
    {
        if (message is LeftButtonDown or LeftButtonUp)
            _tellClick(new Vector2((short)second, (short)(second >> 16)), message == LeftButtonDown);
        // Else another program has kept the session from ending.
        else if (message == SessionEnds && first != 0)
            _endGame();
        return CallWindowProcW(_next, window, message, first, second);
    }

    [LibraryImport("user32.dll")]
    private static partial nint SetWindowLongPtrW(nint window, int what, nint value);

    [LibraryImport("user32.dll")]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
