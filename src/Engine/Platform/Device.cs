using System.Diagnostics;
using System.Globalization;
using Raylib_cs;

namespace Engine;

/// <summary>The machine and system under the game.</summary>
public sealed class Device
{
    private const string Unknown = "n/a";

    private readonly World _world;
    private readonly Dictionary<string, Func<Task>> _ownPages = [];
    private Task _shownPage = Task.CompletedTask;
    private string _clipboard = "";

    internal Device(World world) => _world = world;

    public string AppVersion => _world.Options.Version;

    /// <summary>The system's language, such as "en" or "zh-TW".</summary>
    public string Language => _world.Options switch
    {
        { Language: not "" } options => options.Language,
        { Scripted: true } => "en",
        _ => CultureInfo.CurrentUICulture.Name is { Length: > 0 } name ? name : "en",
    };

    public string Model => _world.Options.Scripted ? Unknown : ReadModel();

    public string Name => _world.Options.Scripted ? Unknown : Environment.MachineName;

    /// <summary>Desktop systems offer games no identifier; one that the game makes up serves as well.</summary>
    public string Identifier => Unknown;

    /// <summary>The text that players copy and paste; a game without a window has one of its own.</summary>
    public string Clipboard
    {
        get => HasWindow ? Raylib.GetClipboardText_() : _clipboard;
        set
        {
            if (HasWindow)
                Raylib.SetClipboardText(value);
            else
                _clipboard = value;
        }
    }

    /// <summary>Shows the page of this address within the program, whatever its query.</summary>
    /// <param name="show">Ends when the player has closed the page.</param>
    public void Route(string address, Func<Task> show) => _ownPages[address] = show;

    /// <summary>Shows a page in the player's browser; false for anything but a whole http or https address.</summary>
    public async Task<bool> Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) ||
            (page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps))
            return false;
        _world.Events.Add("Device", "opened", page.AbsoluteUri);
        if (!_ownPages.TryGetValue(page.GetLeftPart(UriPartial.Path), out var show))
            return !HasWindow || _world.Options.Scripted || Browse(page);
        // A second tap can come before the page covers the button.
        await (_shownPage = _shownPage.IsCompleted ? show() : _shownPage);
        return true;
    }

    /// <summary>Desktop machines do not vibrate; the event log tells when a handheld one would.</summary>
    public void Vibrate(int milliseconds) => _world.Events.Add("Device", "vibrated", milliseconds);

    private bool HasWindow => _world.Renderer != null;

    private bool Browse(Uri page)
    {
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (Exception error)
        {
            _world.Log.Error($"{page.AbsoluteUri} could not be opened", error);
            return false;
        }
    }

    private static string ReadModel()
    {
        try
        {
            return File.ReadAllText("/sys/devices/virtual/dmi/id/product_name").Trim() is { Length: > 0 } model ? model : Unknown;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return Unknown;
        }
    }
}
